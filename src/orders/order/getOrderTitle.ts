import { toPersianNumbers } from '#/core/digits';
import { t } from '#/texts/t';

/** A link may bring no number, or anything in its place. */
export const getOrderTitle = (id: number | undefined) =>
  id
    ? t('profile.orderDetailsWithId', { n: toPersianNumbers(String(id)) })
    : t('profile.orderDetails');
