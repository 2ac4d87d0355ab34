import { useState } from 'react';
import { useProfile } from '#/account/useProfile';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { WalletTransaction } from '#/core/records/WalletTransaction';
import { useRequest } from '#/core/requests/useRequest';
import { walletApi } from './walletApi';

export function useWallet() {
  const navigation = useAppNavigation();
  const profile = useProfile();
  const { transactions, isLoading } = useWalletTransactions();
  const [opened, setOpened] = useState<WalletTransaction | null>(null);

  return {
    balance: Number(profile.userInfo?.balance ?? 0),
    // Nobody's credit reads 0 until it is known.
    request: { ...profile.request, isLoading: isLoading || !profile.userInfo },
    transactions,
    opened,
    openTransaction: setOpened,
    closeTransaction: () => setOpened(null),
    openCharge: () => navigation.navigate('WalletCharge'),
    goBack: navigation.goBack,
  };
}

function useWalletTransactions() {
  const { isLoggedIn } = useAuth();
  const {
    data: reply,
    error,
    isLoading,
  } = useRequest(isLoggedIn ? walletApi.getCreditTransactions() : null);
  return {
    transactions: (reply?.status && reply.data) || [],
    // The credit can be used without them: once they have failed, nobody waits for the next try.
    isLoading: isLoading && !error,
  };
}
