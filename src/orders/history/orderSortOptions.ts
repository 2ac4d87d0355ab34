/*
 * Defines the sort orders once, for button, sheet and request.
 */
import { t } from '#/texts/t';

export const orderSortOptions = [
  { key: 'newest', title: t('profile.ordersSortNewest') },
  { key: 'oldest', title: t('profile.ordersSortOldest') },
] as const;

/**
 * Follows from the list, whose `as const` keeps the keys literal.
 */
export type OrderSort = (typeof orderSortOptions)[number]['key'];

export const getOrderSortDirection = (sortKey: OrderSort) =>
  sortKey === 'newest' ? 'desc' : 'asc';
