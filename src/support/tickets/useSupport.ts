/*
 * Loads the user's tickets for the support screen and gives it the ways to open one or to start a
 * new one.
 */
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { hardlyChanges } from '#/core/requests/hardlyChanges';
import { useAwaited } from '#/core/requests/useAwaited';
import { ticketApi } from '../ticketApi';

export function useSupport() {
  const navigation = useAppNavigation();
  // The spread comes first, so that `revalidateOnFocus` holds whatever the shared options say.
  const [tickets = [], { isLoading }] = useAwaited(ticketApi.tickets(), ({ data }) => data, {
    ...hardlyChanges,
    revalidateOnFocus: true,
  });
  return {
    tickets,
    isLoading,
    // Number() makes sure of a number at run time: an id that arrived as "12" becomes 12.
    openTicket: (id: number) =>
      navigation.navigate('SupportRequestDetails', { requestId: Number(id) }),
    createTicket: () => navigation.navigate('SupportRequest'),
  };
}
