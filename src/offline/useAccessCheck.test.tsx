import { renderHook, waitFor } from '@testing-library/react-native';
import { OfflineContext } from './OfflineContext';
import { openOffline } from './openOffline';
import { useAccessCheck } from './useAccessCheck';

test('downloaded courses that the user lost are removed, the others stay', async () => {
  const fetchMock = jest.fn(
    async (..._call: Parameters<typeof fetch>) =>
      new Response(JSON.stringify({ invalid_product_ids: [12] })),
  );
  globalThis.fetch = fetchMock;
  const offline = openOffline(3);
  for (const id of [11, 12, 13]) {
    const src = { uri: `file:///${id}.mp4`, quality: '720' } as const;
    const product = { product: { id }, user: {} };
    offline.db.setProduct(String(id), { product, lessons: { 1: { src } } });
  }

  renderHook(useAccessCheck, {
    wrapper: (props) => <OfflineContext value={offline} {...props} />,
  });
  await waitFor(() => expect(Object.keys(offline.db.getLessonIds())).toEqual(['11', '13']));
  expect(fetchMock.mock.calls[0]?.[1]?.body).toBe('{"product_ids":[11,12,13]}');
});
