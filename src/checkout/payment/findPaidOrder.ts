import { userApi } from '#/core/api/userApi';
import { accepted } from '#/core/http/accepted';
import { getOrderedCourseIds } from '#/core/order/getOrderedCourseIds';
import { getOrderOutcome } from '#/core/order/orderOutcome';

/** As far back as the order may lie that was sent a moment ago. */
const NEWEST = { page: 1, limit: 5, direction: 'desc' };

/** The order that has paid for these courses. Nobody buys a course twice, so there is no other. */
export async function findPaidOrder(courseIds: readonly number[]): Promise<number | undefined> {
  const { data } = accepted(await userApi.getOrdersV2(NEWEST).fetchInBackground());
  return data?.orders?.find((order) => {
    const orderedIds = getOrderedCourseIds(order);
    return getOrderOutcome(order) === 'paid' && courseIds.every((id) => orderedIds.includes(id));
  })?.id;
}
