import { useState } from 'react';
import { offerRetry } from '#/core/requests/offerRetry';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import type { FaqItem } from '#/widgets/DropDownRow';
import { ticketApi } from '../ticketApi';

const NO_ITEMS: FaqItem[] = [];

export function useCommonQuestions() {
  const [search, setSearch] = useState('');
  const request = useRequestImmutable(ticketApi.faq());
  const faq = request.data?.status ? (request.data.data ?? {}) : null;

  const purchase = faq?.purchase_subscription ?? NO_ITEMS;
  const payment = faq?.support_payment ?? NO_ITEMS;
  const certificates = faq?.viewing_certificate ?? NO_ITEMS;

  const found =
    search &&
    [...certificates, ...payment, ...purchase].filter(
      ({ question, answer }) => question?.includes(search) || answer?.includes(search),
    );

  return {
    search,
    setSearch,
    isLoading: faq === null,
    ...offerRetry(request),
    /** What was found stands in all three. */
    purchase: found || purchase,
    payment: found || payment,
    certificates: found || certificates,
  };
}
