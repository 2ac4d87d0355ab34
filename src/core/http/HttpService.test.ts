/*
 * Runs the service against a faked `fetch` and checks what its callers get: a reply with a boolean
 * `status`, or an `HttpError` whose flags tell the kind of failure. Before each test the mock is
 * emptied and a signed-in user is stored, because a call reads its token from the storage when it
 * is sent and compares it again when it is refused. Tests that switch users therefore depend on
 * the order of sending, storing and awaiting.
 */
import { parseErrorMessage } from '#/core/messages';
import { storage } from '#/core/storage';
import { wasCarriedOut } from './HttpError';
import { HttpService } from './HttpService';

const http = new HttpService('https://platform.test/api/');
const fetchMock = jest.fn();
globalThis.fetch = fetchMock;

/**
 * Makes a new `Response` for every call, since a body can be read only once and some tests send
 * two calls.
 */
const answer = (body: unknown, status = 200) =>
  fetchMock.mockImplementation(async () => new Response(JSON.stringify(body), { status }));

/**
 * A call that succeeds runs `fail`, and what that throws isn't caught by the second handler, so an
 * unexpected success breaks the test.
 */
const failureOf = (call: Promise<unknown>) => call.then(fail, (error) => error);
const fail = () => {
  throw new Error('The call should have failed.');
};

beforeEach(() => {
  fetchMock.mockReset();
  storage.setToken({ token: 'saras', user: { id: 1 } });
});

// The body's own `status` comes first, even when it is null. Without one, a numeric `code` has to
// be 200, and anything else counts as success: `{ code: 'E404' }` passes, `{ code: 404 }` doesn't.
test.each([
  ['nothing but data', { data: [] }, true],
  ['a number for a code', { code: 404 }, false],
  ['a code that is no number', { code: 'E404' }, true],
  ['its own word', { status: 1, code: 404 }, true],
  ['a false word of its own', { status: 0, code: 200 }, false],
  ['null for a status', { status: null }, false],
])('a reply with %s', async (_, body, status) => {
  answer(body);
  await expect(http.get({ url: 'x' }).fetch()).resolves.toEqual({ ...body, status });
});

// No JSON type is declared here, so a body that holds no object is taken for a reply without
// fields.
test.each(['', '<p>ok</p>', '"ok"', 'null'])('the reply %j is an empty success', async (body) => {
  fetchMock.mockResolvedValue(new Response(body));
  await expect(http.post({ url: 'x' }).fetch()).resolves.toEqual({ status: true });
});

const JSON_TYPE = { 'Content-Type': 'application/json' };

// All three arrive with the status 200, yet count as no reply: a whole web page, and a body that
// is cut short or empty though its header promises JSON.
test.each([
  ['a web page', '\n<!DOCTYPE html><title>Wi-Fi</title><form>…</form>', {}],
  ['half a reply', '{"data":[{"id":1},{"i', JSON_TYPE],
  ['a reply that broke off before its first word', '', JSON_TYPE],
])('%s is a lost connection', async (_, body, headers) => {
  fetchMock.mockResolvedValue(new Response(body, { headers }));
  expect(await failureOf(http.post({ url: 'x' }).fetch())).toMatchObject({
    request: true,
    canceled: false,
    error: { message: 'Network Error' },
  });
});

// The JSON type promises a body here too, but a length of 0 or the status 204 says that none was
// meant to come.
test.each([
  ['by its length', { headers: { ...JSON_TYPE, 'Content-Length': '0' } }],
  ['by its status', { headers: JSON_TYPE, status: 204 }],
])('a reply that is empty %s is a success', async (_, init) => {
  fetchMock.mockResolvedValue(new Response(null, init));
  await expect(http.del({ url: 'x' }).fetch()).resolves.toEqual({ status: true });
});

test('a call that times out while its reply arrives is a lost connection', async () => {
  const timeout = new AbortController();
  jest.spyOn(AbortSignal, 'timeout').mockReturnValueOnce(timeout.signal);
  // The time runs out after the status has arrived and while the body is being read, so even the
  // complete `{}` must not count.
  const text = async () => {
    timeout.abort();
    return '{}';
  };
  fetchMock.mockResolvedValue({ ok: true, status: 200, headers: new Headers(), text });
  expect(await failureOf(http.get({ url: 'x' }).fetch())).toMatchObject({ request: true });
});

test('what is null is missing, at any depth', async () => {
  // A null in a list drops out and the rest move up, while 0 and the empty text are values and
  // stay.
  answer({ message: null, data: { list: [null, { id: 1, title: null, price: 0 }], text: '' } });
  await expect(http.get({ url: 'x' }).fetch()).resolves.toEqual({
    status: true,
    data: { list: [{ id: 1, price: 0 }], text: '' },
  });
});

test('an HTTP error carries the fields of its body and the words for the user', async () => {
  answer({ message: 'موجودی کافی نیست.', data: { temp_id: 7 } }, 409);
  // `code` is the HTTP status, which is set after the body's fields and would replace a `code`
  // among them.
  expect(await failureOf(http.post({ url: 'x' }).fetch())).toMatchObject({
    message: 'موجودی کافی نیست.',
    error: { code: 409, status: false, data: { temp_id: 7 } },
    api: true,
    unAuthorized: false,
    request: false,
  });
});

test('a phone whose date is far off is told so', async () => {
  const refusal = 'fetch failed: javax.net.ssl.SSLHandshakeException: Chain validation failed';
  fetchMock.mockRejectedValue(new Error(refusal));
  const failure = await failureOf(http.get({ url: 'x' }).fetch());
  expect(failure).toMatchObject({ request: true });
  // `parseErrorMessage` gets nothing but the failure, so what tells a failed certificate check
  // from any other lost connection has to travel in it.
  expect(parseErrorMessage(failure)).toContain('تاریخ و ساعت گوشی');
});

test('a lost connection and a cancelled call are told apart', async () => {
  fetchMock.mockRejectedValue(new TypeError('Failed to fetch'));
  const call = http.get({ url: 'x' });
  // The error's own `message` is meant for the user and stays empty; the technical words are only
  // in `error`.
  const lost = { request: true, canceled: false, message: '', error: { message: 'Network Error' } };
  expect(await failureOf(call.fetch())).toMatchObject(lost);

  // A handle keeps one abort controller for all its sendings, so the second `fetch()` fails
  // without reaching the network and the count stays at 1.
  call.cancel();
  expect(await failureOf(call.fetch())).toMatchObject({ request: true, canceled: true });
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

describe('a refused token', () => {
  // Has to clear the token as a real sign-out does: the service calls back only while the refused
  // token is still the stored one, so the second refusal finds it gone.
  const signOut = jest.fn(() => storage.setToken());
  beforeEach(() => {
    signOut.mockClear();
    http.onAuthFailed(signOut);
    answer({}, 401);
  });

  test('signs out once, however many calls it fails', async () => {
    const calls = [http.get({ url: 'a' }), http.get({ url: 'b' })];
    const failures = await Promise.all(calls.map((call) => failureOf(call.fetch())));
    expect(failures).toMatchObject([{ unAuthorized: true }, { unAuthorized: true, api: false }]);
    expect(signOut).toHaveBeenCalledTimes(1);
  });

  test('of the former user leaves the new one signed in', async () => {
    // The token is read as soon as the call is sent, so this one carries `saras` although `rezas`
    // is stored by the time the refusal arrives.
    const late = failureOf(http.get({ url: 'x' }).fetch());
    storage.setToken({ token: 'rezas', user: { id: 3 } });
    await late;
    expect(signOut).not.toHaveBeenCalled();
  });

  test('means nothing to a call that sends none', async () => {
    // Without a token there is nobody to sign out, but the caller still learns of the 401.
    expect(await failureOf(http.get({ url: 'x', isSecure: false }).fetch())).toMatchObject({
      unAuthorized: true,
    });
    expect(signOut).not.toHaveBeenCalled();
  });
});

// The columns after the name are the body, the HTTP status and whether the change counts as done.
// A 200 whose body says `status: false` is a refusal.
test.each([
  ['was carried out', {}, 200, true],
  ['was refused', { status: false }, 200, false],
  ['failed', {}, 500, false],
])(
  'after its sender has signed out, a call still tells that it %s',
  async (_, body, status, expected) => {
    answer(body, status);
    // Sent before the sign-out and awaited after it. Even the call that succeeded must end as a
    // cancelled one, since `failureOf` takes no success, and its error then tells what the server
    // did.
    const late = failureOf(http.post({ url: 'x' }).fetchInBackground());
    storage.setToken();
    expect(wasCarriedOut(await late)).toBe(expected);
  },
);

test('pictures may take a minute to arrive, other calls may not', async () => {
  jest.useFakeTimers();
  // Jest's fake clock doesn't drive the real `AbortSignal.timeout`, so it is rebuilt on
  // `setTimeout`, which the clock does drive.
  jest.spyOn(AbortSignal, 'timeout').mockImplementation((time) => {
    const controller = new AbortController();
    setTimeout(() => controller.abort(), time);
    return controller.signal;
  });
  fetchMock.mockImplementation(
    (_, { signal }: RequestInit) =>
      new Promise((resolve, reject) => {
        setTimeout(() => resolve(new Response('{}')), 60_000);
        signal?.addEventListener('abort', reject);
      }),
  );
  // Neither call carries a picture: being sent as a form is what earns the longer wait.
  const ticket = http.file({ url: 'x', data: { message: 'سلام' } }).fetch();
  // The rejection is handled from the start, because it comes while the clock is being moved and
  // before anything awaits it.
  const failure = failureOf(http.post({ url: 'x', data: { message: 'سلام' } }).fetch());
  await jest.advanceTimersByTimeAsync(60_000);
  await expect(ticket).resolves.toEqual({ status: true });
  expect(await failure).toMatchObject({ request: true });
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a token without a user is not sent', async () => {
  // The user id 0 stands for nobody here, so the stored token is held back.
  storage.setToken({ token: 'nobodys', user: { id: 0 } });
  answer({});
  await http.get({ url: 'x' }).fetch();
  expect(fetchMock.mock.calls[0]?.[1].headers).not.toHaveProperty('Authorization');
});

test('another host gets neither the token nor the app headers', async () => {
  answer({});
  await http
    .get({ url: 'https://elsewhere.test/a?b=1', params: { c: 2 }, isExternal: true })
    .fetch();
  const [url, { headers }] = fetchMock.mock.calls[0] ?? [];
  // The complete address isn't put after the base address, and as it already has a query, `c` is
  // joined with `&`.
  expect(url).toBe('https://elsewhere.test/a?b=1&c=2');
  expect(headers).not.toHaveProperty('Authorization');
  expect(headers).not.toHaveProperty('platform');
});

describe('the key of a call in the cache', () => {
  test('is the same whatever the order of its fields', () => {
    const a = http.get({ url: 'x', params: { page: 1, sort: { by: 'date', way: 'up' } } });
    const b = http.get({ url: 'x', params: { sort: { way: 'up', by: 'date' }, page: 1 } });
    // A GET's `data` is merged into its query before the key is made, so it gives the same key as
    // `params`.
    const c = http.get({ url: 'x', data: { page: 1, sort: { way: 'up', by: 'date' } } });
    expect(a.requestCache.key()).toBe(b.requestCache.key());
    expect(a.requestCache.key()).toBe(c.requestCache.key());
    expect(a.requestCache.key()).not.toBe(http.get({ url: 'x' }).requestCache.key());
  });

  test('may be chosen by the call', () => {
    const call = http.get({ url: 'x', requestCache: { customKey: ([url]) => [url, 'guest'] } });
    expect(call.requestCache.key()).toEqual(['x', 'guest']);
    // A custom key replaces only what `key()` returns; `serializedKey()` is still made from the
    // whole call.
    expect(call.requestCache.serializedKey()).toBe(http.get({ url: 'x' }).requestCache.key());
  });
});
