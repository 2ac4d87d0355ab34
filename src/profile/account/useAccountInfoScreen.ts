import { useState } from 'react';
import { useProfile } from '#/account/useProfile';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';

export type AccountTab = 'individual' | 'interests';

export function useAccountInfoScreen() {
  const navigation = useAppNavigation();
  const profile = useProfile();
  const [activeTab, onTabChange] = useState<AccountTab>('individual');

  return {
    activeTab,
    onTabChange,
    request: profile.request,
    onGoBack: navigation.goBack,
    onEditPersonalInfo: () => navigation.navigate('PersonalInfo'),
  };
}
