import { useState } from 'react';
import { useProfile } from '#/account/useProfile';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useSignInGuard } from '#/sign-in/useSignInGuard';

export type AccountTab = 'individual' | 'interests';

export function useAccountInfoScreen() {
  useSignInGuard();
  const navigation = useAppNavigation();
  const { isFirstLoad } = useProfile();
  const [activeTab, onTabChange] = useState<AccountTab>('individual');

  return {
    activeTab,
    onTabChange,
    isLoading: isFirstLoad,
    onGoBack: navigation.goBack,
    onEditPersonalInfo: () => navigation.navigate('PersonalInfo'),
  };
}
