import { cartApi } from '#/core/api/cartApi';
import { useAuth } from '#/core/auth/useAuth';
import { showErrorMessage, showSuccessMessage } from '#/core/messages';
import { getOrderedCourseIds } from '#/core/order/getOrderedCourseIds';
import { useNoteBoughtCourses } from '#/core/product/boughtCourses';
import { useLatestCallback } from '#/core/useLatestCallback';
import { t } from '#/texts/t';
import { askForPurchase } from './askForPurchase';
import { useCartActions, useCartIds } from './CartContext';
import {
  getUnconfirmedPurchases,
  keepPurchase,
  settlePurchase,
  type UnconfirmedPurchase,
} from './unconfirmedPurchases';

/** By order: one is asked for once at a time, whoever wants to know. */
const inquiries = new Map<number, Promise<void>>();

/** Asks the platform for what an app store was paid for, until it has told what became of it. */
export function useConfirmPurchases(): () => Promise<void> {
  const { userId } = useAuth();
  const cartIds = useCartIds();
  const { settle } = useCartActions();
  const noteBoughtCourses = useNoteBoughtCourses();

  /** There they would be part of the next order, too. */
  const takeOutOfCart = useLatestCallback(async (courseIds: readonly number[]) => {
    const calls = courseIds.filter((id) => cartIds.has(id)).map((id) => cartApi.remove(id));
    if (calls.length === 0) return;
    await Promise.allSettled(calls.map((call) => call.fetchInBackground()));
    settle(courseIds);
  });

  async function confirm(purchase: UnconfirmedPurchase) {
    const { orderId } = purchase;
    const { outcome, order } = await askForPurchase(purchase);
    // A store tells of a purchase without its courses.
    const isLearnt = purchase.courseIds.length === 0 && order !== undefined;
    const courseIds = isLearnt ? getOrderedCourseIds(order) : purchase.courseIds;

    switch (outcome) {
      case 'pending':
      case 'unknown':
        keepPurchase(userId, { ...purchase, courseIds });
        return takeOutOfCart(courseIds);
      case 'paid':
        noteBoughtCourses(courseIds);
        settle(courseIds);
        showSuccessMessage(t('cart.purchaseConfirmed', { n: orderId }));
        break;
      case 'cancelled':
        showErrorMessage(t('cart.purchaseRefused', { n: orderId }));
    }
    settlePurchase(userId, orderId, outcome === 'notFound');
  }

  return useLatestCallback(async () => {
    const open = getUnconfirmedPurchases(userId).map((purchase) => {
      const { orderId } = purchase;
      const inquiry =
        inquiries.get(orderId) ?? confirm(purchase).finally(() => inquiries.delete(orderId));
      inquiries.set(orderId, inquiry);
      return inquiry;
    });
    await Promise.all(open);
  });
}
