import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { CartActionsContext, initialContextState } from '#/cart/CartContext';
import { isBought } from '#/core/product/boughtCourses';
import type { Verdict } from './getPaymentVerdict';
import { useNotePayment } from './useNotePayment';

test('courses are the payer’s once they are paid, also when they are named only later', () => {
  const settle = jest.fn();
  const wrapper = ({ children }: PropsWithChildren) => (
    <CartActionsContext value={{ ...initialContextState, settle }}>{children}</CartActionsContext>
  );
  const order = { id: 7, items: [{ id: 70, product_id: 1006 }] };
  const note = (verdict: Verdict, told: { id: number }) =>
    renderHook((later: { id: number }) => useNotePayment(verdict, later), {
      wrapper,
      initialProps: told,
    });

  note('unpaid', order);
  expect(isBought(null, 1006)).toBe(false);
  note('paid', { id: 7 }).rerender(order);
  expect(isBought(null, 1006)).toBe(true);
  expect(settle).toHaveBeenLastCalledWith([1006]);
});
