import { useEffect, useState } from 'react';
import { useProfile } from '#/account/useProfile';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { showFailureAtTop } from '../showAtTop';

export type AccountTab = 'individual' | 'interests';

export function useAccountInfoScreen() {
  const navigation = useAppNavigation();
  const { isFirstLoad, loaded, error } = useProfile();
  const [activeTab, onTabChange] = useState<AccountTab>('individual');

  const isMissing = !loaded && error !== undefined;
  useEffect(() => {
    if (isMissing) showFailureAtTop(error);
  }, [isMissing]);

  return {
    activeTab,
    onTabChange,
    isLoading: isFirstLoad,
    onGoBack: navigation.goBack,
    onEditPersonalInfo: () => navigation.navigate('PersonalInfo'),
  };
}
