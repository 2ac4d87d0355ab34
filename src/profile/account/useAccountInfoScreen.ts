import { useState } from 'react';
import { useProfile } from '#/account/useProfile';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useMissingProfile } from '../useMissingProfile';

export type AccountTab = 'individual' | 'interests';

export function useAccountInfoScreen() {
  const navigation = useAppNavigation();
  const profile = useProfile();
  useMissingProfile(profile);
  const [activeTab, onTabChange] = useState<AccountTab>('individual');

  return {
    activeTab,
    onTabChange,
    isLoading: profile.isFirstLoad,
    onGoBack: navigation.goBack,
    onEditPersonalInfo: () => navigation.navigate('PersonalInfo'),
  };
}
