/*
 * Runs the access check against a real offline store and a faked fetch: the first reply fails, a
 * later one names a lost course.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { OfflineContext } from './OfflineContext';
import { openOffline } from './openOffline';
import { useAccessCheck } from './useAccessCheck';

test('downloaded courses that the user lost are removed, at the next change when the check fails', async () => {
  const fetchMock = jest.fn<Promise<Response>, Parameters<typeof fetch>>();
  globalThis.fetch = fetchMock;
  fetchMock.mockResolvedValueOnce(new Response('{}', { status: 500 }));
  const offline = openOffline(3);
  for (const id of [11, 12, 13]) {
    const src = { uri: `file:///${id}.mp4`, quality: '720' } as const;
    const product = { product: { id }, user: {} };
    offline.db.setProduct(String(id), { product, lessons: { 1: { src } } });
  }

  // Mounting starts the first check, which gets the 500.
  renderHook(useAccessCheck, {
    wrapper: (props) => <OfflineContext value={offline} {...props} />,
  });
  // Lets the failure be handled first. Until then the hook remembers these ids as checked and
  // would skip the next change.
  await act(async () => {});
  expect(Object.keys(offline.db.getLessonIds())).toEqual(['11', '12', '13']);

  // Builds a new response for each call, since a body can be read only once.
  fetchMock.mockImplementation(
    async () => new Response(JSON.stringify({ invalid_product_ids: [12] })),
  );
  // Writes the same settings back, just to notify the subscribers.
  offline.db.setSettings({ ...offline.db.getSettings() });
  await waitFor(() => expect(Object.keys(offline.db.getLessonIds())).toEqual(['11', '13']));
  // Removing 12 changes the ids and may cause a further request, so only the first two are
  // compared.
  const asked = fetchMock.mock.calls.map(([, init]) => init?.body);
  expect(asked.slice(0, 2)).toEqual(Array(2).fill('{"product_ids":[11,12,13]}'));
});
