import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import { ticketApi } from '../ticketApi';

export function useSupport() {
  const navigation = useAppNavigation();
  const { data: reply, error } = useRequestImmutable(ticketApi.tickets(), {
    revalidateOnFocus: true,
  });
  return {
    tickets: (reply?.status && reply.data) || [],
    isLoading: !reply && !error,
    openTicket: (id: number) =>
      navigation.navigate('SupportRequestDetails', { requestId: Number(id) }),
    createTicket: () => navigation.navigate('SupportRequest'),
  };
}
