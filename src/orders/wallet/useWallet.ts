/*
 * Gathers the state of the wallet screen: the balance from the profile, the transactions of a
 * logged-in user, and the one that is open. The two sources load separately, and the request
 * counts as loading until the transactions have settled and the profile is there.
 */
import { useState } from 'react';
import { useProfile } from '#/account/useProfile';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { WalletTransaction } from '#/core/records/WalletTransaction';
import { useAwaited } from '#/core/requests/useAwaited';
import { walletApi } from './walletApi';

export function useWallet() {
  const navigation = useAppNavigation();
  const profile = useProfile();
  const { isLoggedIn } = useAuth();
  // The credit can be used without them.
  const [transactions = [], { isLoading }] = useAwaited(
    isLoggedIn ? walletApi.getCreditTransactions() : null,
    ({ data }) => data,
  );
  // Holds the record itself, so the sheet needs no lookup; null means closed.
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
