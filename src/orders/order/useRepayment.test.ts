/*
 * Checks that taking an order to the bank marks its courses as changed, whether they are listed as
 * products or as items.
 */
import { act, renderHook } from '@testing-library/react-native';
import { hasChangedSince } from '#/core/product/ownCourseChanges';
import { useRepayment } from './useRepayment';

test('lists that sell a course are asked for anew once its order is taken to the bank', async () => {
  const reply = { status: true, url: 'https://bank.example/5' };
  globalThis.fetch = jest.fn(async () => new Response(JSON.stringify(reply)));
  const { result } = renderHook(() => useRepayment());
  await act(() => result.current.repay({ id: 5, products: [{ id: 1 }] }));
  await act(() => result.current.repay({ id: 6, items: [{ id: 61, product_id: 2 }] }));
  // 61 is the number of the item, not of a course: its product_id of 2 is noted instead, so 61
  // stays unmarked.
  expect([1, 2, 61].map((id) => hasChangedSince(id, 0))).toEqual([true, true, false]);
});
