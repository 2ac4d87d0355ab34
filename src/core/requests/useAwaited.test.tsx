/*
 * Takes one mounted `useAwaited` through a table of steps and checks after each what it shows and
 * which failure it tells of. A step sets what the stubbed `fetch` answers, then renews, retries or
 * opens another url. The steps share the hook, the request cache and `answer`, so each starts from
 * what the one before left, and their order matters.
 */
import { act, renderHook } from '@testing-library/react-native';
import { HttpService } from '#/core/http/HttpService';
import { RequestCacheProvider } from './RequestCacheProvider';
import { useAwaited } from './useAwaited';

const http = new HttpService('https://platform.test/');

/** What the server answers now; null breaks the connection. */
let answer: object | null;
// Builds a new Response for each call, since a body can be read only once.
globalThis.fetch = jest.fn(async () => {
  if (!answer) throw new TypeError('Failed to fetch');
  return new Response(JSON.stringify(answer));
});

const first = { data: 'first' };
const second = { data: 'second' };
const refusal = { status: false, message: 'no' };
const refused = { message: 'no' };
const lost = { request: true };

type Step = [
  happening: 'renewed' | 'opened a' | 'opened b' | 'tried again',
  answer: object | null,
  shown: { data?: string; failure?: object; renewalFailure?: object },
];

test('what was shown stays when it is refused or lost, unless another is asked for', async () => {
  jest.useFakeTimers();
  // `{ status: true }` is accepted but has no `data`, so `read` finds nothing: the reply itself
  // becomes the failure, and 'first' stays from the hook's own state.
  const steps: Step[] = [
    ['opened a', refusal, { failure: refused }],
    ['tried again', first, { data: 'first' }],
    ['renewed', refusal, { data: 'first', renewalFailure: refused }],
    ['renewed', null, { data: 'first', renewalFailure: lost }],
    ['renewed', { status: true }, { data: 'first', renewalFailure: { status: true } }],
    ['renewed', second, { data: 'second' }],
    ['opened b', refusal, { failure: refused }],
    ['tried again', null, { failure: lost }],
    ['tried again', { status: true }, { failure: { status: true } }],
    ['opened a', second, { data: 'second' }],
    // Nothing new to the page, which waits for it all the same.
    ['tried again', second, { data: 'second' }],
  ];

  // The empty url gives a null handle, so nothing is fetched before the first step has set its
  // answer.
  const { result, rerender } = renderHook(
    ({ url }: { url: string }) =>
      useAwaited(url ? http.get<{ data: string }>({ url }) : null, ({ data }) => data),
    { wrapper: RequestCacheProvider, initialProps: { url: '' } },
  );
  for (const [happening, reply, { data, failure, renewalFailure }] of steps) {
    answer = reply;
    const [, request] = result.current;
    if (happening === 'renewed') act(() => void request.mutate());
    else if (happening === 'tried again') {
      // Unlike the bare `mutate()` above, this empties the cached reply first, so neither data nor
      // failure may show until the answer comes.
      act(() => request.reload());
      expect(result.current).toMatchObject([undefined, { failure: undefined }]);
    } else rerender({ url: happening.slice(-1) });
    await act(() => jest.advanceTimersByTimeAsync(10));

    expect(result.current[0]).toBe(data);
    const reasons = [result.current[1].failure, result.current[1].renewalFailure];
    // A missing reason stays undefined in the expected pair, so a failure told in the wrong place
    // breaks the test, too.
    expect(reasons).toEqual(
      [failure, renewalFailure].map((one) => one && expect.objectContaining(one)),
    );
  }
});
