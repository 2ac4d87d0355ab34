/*
 * Drives the hook with the addresses that a web page would report, and checks which of them are
 * caught and what the caller hears. The network is a mock that hands out a token, so a code turns
 * into "exchanged" while a token in the address arrives unchanged.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useLinkedinLogin } from './useLinkedinLogin';

const onSuccess = jest.fn();
const onClose = jest.fn();
globalThis.fetch = jest.fn(async () => Response.json({ access_token: 'exchanged' }));

/** Opens LinkedIn's page, which then goes to the address. */
async function visit(toAddress: (state: string) => string) {
  const { result } = renderHook(() => useLinkedinLogin({ onSuccess, onClose }));
  // Taken out of the address that the hook built, since the state is random. `get` decodes it,
  // hence the encoding again below.
  const state = new URL(result.current.address).searchParams.get('state') ?? '';
  expect(JSON.parse(state)).toMatchObject({ redirect: '/register' });
  const address = toAddress(encodeURIComponent(state));
  const isCaught = await act(async () => result.current.handleVisit(address));
  // The same address once more: the expectations of a single call show that a repeated visit does
  // nothing further.
  await act(async () => result.current.handleVisit(address));
  return isCaught;
}

// Clears the recorded calls but keeps the implementations, so `fetch` goes on answering.
beforeEach(() => jest.clearAllMocks());

test.each([
  ['a code', (state: string) => `?code=c&state=${state}`, 'exchanged'],
  ['a token beside a code', (state: string) => `?code=c#access_token=t&state=${state}`, 't'],
  ['a code that somebody else asked for', () => '?code=c&state=foreign', null],
  ['a code without a state', () => '?code=c', null],
  ['nothing', () => '', null],
])('a return with %s', async (_, answer, token) => {
  // Caught even when the state is wrong or absent: the address is one of the return addresses,
  // though nobody is told of a token.
  const isCaught = await visit((state) => `https://www.sorvenda.org/api/linkedin${answer(state)}`);
  expect(isCaught).toBe(true);
  expect(onSuccess.mock.calls).toEqual(token ? [[token]] : []);
  expect(onClose).not.toHaveBeenCalled();
});

// The refusal carries no state and still counts.
test('a change of mind closes the page', async () => {
  await visit(() => 'https://sorvenda.org/register?error=access_denied');
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('closing the page ends the exchange of its code, and nothing more is heard of it', async () => {
  let answer = () => {};
  jest.mocked(fetch).mockImplementationOnce(
    (_, init) =>
      new Promise((resolve, reject) => {
        // Stands in for the real `fetch`, which rejects when its signal is aborted.
        init?.signal?.addEventListener('abort', reject);
        answer = () => resolve(Response.json({ access_token: 'exchanged' }));
      }),
  );
  const { result, unmount } = renderHook(() => useLinkedinLogin({ onSuccess, onClose }));
  // The request's own parameters are sent back with the code, which brings along the right state.
  const request = new URL(result.current.address).searchParams;
  await act(async () =>
    result.current.handleVisit(`https://sorvenda.org/register?code=c&${request}`),
  );
  unmount();
  // Too late: the promise was already rejected by the unmount.
  await act(async () => answer());
  expect(onSuccess).not.toHaveBeenCalled();
  expect(onClose).not.toHaveBeenCalled();
});

// In turn: a return address inside another page's query, two hosts that merely resemble ours, and
// our host on a path that is not returned to.
test.each([
  'https://www.linkedin.com/login?next=https://sorvenda.org/api/linkedin?code=c',
  'https://notsorvenda.org/api/linkedin?error=e',
  'https://sorvenda.org.example.com/register?error=e',
  'https://sorvenda.org/courses',
])('%s loads as any page', async (address) => {
  expect(await visit(() => address)).toBe(false);
  expect(onClose).not.toHaveBeenCalled();
});
