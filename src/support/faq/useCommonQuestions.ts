/*
 * Loads the frequent questions, splits them into three groups and narrows them by the search text,
 * all on the device: typing changes only local state and the lists derived from it.
 */
import { useState } from 'react';
import { hardlyChanges } from '#/core/requests/hardlyChanges';
import { useAwaited } from '#/core/requests/useAwaited';
import type { FaqItem } from '#/widgets/older-kit/DropDownRow';
import { ticketApi } from '../ticketApi';

/**
 * One shared list, so that a group without items keeps the same reference between renders.
 */
const NO_ITEMS: FaqItem[] = [];

export function useCommonQuestions() {
  const [search, setSearch] = useState('');
  const [faq = {}, request] = useAwaited(ticketApi.faq(), ({ data }) => data ?? {}, hardlyChanges);

  const purchase = faq.purchase_subscription ?? NO_ITEMS;
  const payment = faq.support_payment ?? NO_ITEMS;
  const certificates = faq.viewing_certificate ?? NO_ITEMS;

  // An empty search gives '' and each group falls back to its own items. A search without a match
  // gives an empty array, which is truthy, so all three show nothing.
  const found =
    search &&
    [...certificates, ...payment, ...purchase].filter(
      ({ question, answer }) => question?.includes(search) || answer?.includes(search),
    );

  return {
    search,
    setSearch,
    request,
    /** What was found stands in all three. */
    purchase: found || purchase,
    payment: found || payment,
    certificates: found || certificates,
  };
}
