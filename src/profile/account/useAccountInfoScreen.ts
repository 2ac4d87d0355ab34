import { useState } from 'react';
import { useProfile } from '#/account/useProfile';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useLastKnown } from '#/core/useLastKnown';

export type AccountTab = 'individual' | 'interests';

export function useAccountInfoScreen() {
  const navigation = useAppNavigation();
  const { profile, request } = useProfile();
  const isKnown = useLastKnown(profile) !== null;
  const [activeTab, onTabChange] = useState<AccountTab>('individual');

  return {
    activeTab,
    onTabChange,
    request: { ...request, isLoading: request.isLoading && !isKnown },
    onGoBack: navigation.goBack,
    onEditPersonalInfo: () => navigation.navigate('PersonalInfo'),
  };
}
