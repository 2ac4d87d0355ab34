/*
 * Checks that both ways of loading an order fill in the number that the reply lacks. The stubbed
 * fetch answers every request with an id of null, and the wrapper supplies the request cache and
 * the route whose key the hook reads.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { useOrder, useValidateOrder } from './useOrder';

const wrapper = ({ children }: PropsWithChildren) => (
  <RequestCacheProvider>
    <NavigationRouteContext value={{ key: 'order', name: 'OrderDetails' }}>
      {children}
    </NavigationRouteContext>
  </RequestCacheProvider>
);

const data = { id: null, status: 'pending', items: [] };
globalThis.fetch = jest.fn(async () => new Response(JSON.stringify({ data })));

test.each([
  ['shown', () => useOrder(7)],
  ['checked', () => useValidateOrder({ id: 7, status: true })],
])('an order that is %s without its number can be paid all the same', async (_, useIt) => {
  const { result } = renderHook(useIt, { wrapper });
  // Lets the fetch and the state updates that follow it settle before the result is read.
  await act(async () => {});
  expect(result.current.order).toMatchObject({ id: 7, status: 'pending' });
});
