/*
 * Checks how often `useDownloadsTab` measures folders, using a real offline store and a mocked
 * `getProductDirSize` that answers 1234 for any course.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { getProductDirSize } from '../files/folders';
import { OfflineContext } from '../OfflineContext';
import { openOffline } from '../openOffline';
import { useDownloadsTab } from './useDownloadsTab';

// The hook gets an empty navigation object, so it renders without a navigator.
jest.mock('#/core/navigation/useAppNavigation', () => ({ useAppNavigation: () => ({}) }));
jest.mock('../files/folders', () => ({ getProductDirSize: jest.fn(async () => 1234) }));

test('the disk is measured when something was downloaded, and else left alone', async () => {
  const offline = openOffline(1);
  const store = (id: number) =>
    offline.db.setProduct(String(id), { product: { product: { id }, user: {} }, lessons: {} });
  store(7);
  const wrapper = ({ children }: PropsWithChildren) => (
    <OfflineContext value={offline}>{children}</OfflineContext>
  );
  const { result, rerender } = renderHook(useDownloadsTab, { wrapper });
  await act(async () => {});
  // Rendering again without a change in the store must not start another measurement.
  rerender(undefined);
  await act(async () => {});
  expect(result.current.sizes).toEqual({ 7: 1234 });
  expect(getProductDirSize).toHaveBeenCalledTimes(1);

  await act(async () => store(8));
  expect(result.current.sizes).toEqual({ 7: 1234, 8: 1234 });
  // One call for the first course, then two more, since a new download has both courses measured
  // again: 1 + 2 = 3.
  expect(getProductDirSize).toHaveBeenCalledTimes(3);
});
