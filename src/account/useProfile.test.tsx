/*
 * Tests `useProfile` inside the real request cache and sign-in, with a fake `fetch` as the server
 * and a fake clock. The variables below steer what the server answers and how late, and `asked`
 * collects the calls it got. Tests set them before the request they are meant for, sign in, let
 * the clock run, and look at the hook's result.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AuthProvider } from '#/core/auth/AuthProvider';
import { useAuth } from '#/core/auth/useAuth';
import type { UserProfile } from '#/core/records/UserProfile';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { storage } from '#/core/storage';
import { useProfile } from './useProfile';

const SARA = { token: 'saras', user: { id: 1 } };
const REZA = { token: 'rezas', user: { id: 3 } };

/** The platform: a profile for each token, and what it was told to store. */
let nameOf: Record<string, string>;
/**
 * The answer to whatever isn't a GET; a GET gets the profile instead.
 */
let reply: { status: boolean; message?: string };
let educations: object;
let answersAfter: number;
let asked: string[];

// The answer is put together when the request arrives, and only then held back. A slow reply thus
// still carries the name that belongs to the token it was asked with, even if someone else has
// signed in meanwhile.
globalThis.fetch = jest.fn(async (input, init) => {
  const [, call = ''] = String(input).split('/user/');
  const token = new Headers(init?.headers).get('Authorization')?.replace('Bearer ', '') ?? '';
  const data = {
    user: { first_name: nameOf[token], mobile: '09121234567' },
    gender: { 2: 'زن', 1: 'مرد' },
    educations,
  };
  // Calls are noted as method and path, such as "PATCH profile", with the query still on them.
  // Addresses without /user/ aren't noted.
  if (call) asked.push(`${init?.method} ${call}`);
  await new Promise((resolve) => setTimeout(resolve, answersAfter));
  return new Response(JSON.stringify(init?.method === 'GET' ? { data } : reply));
});

const wrapper = ({ children }: PropsWithChildren) => (
  <RequestCacheProvider>
    <AuthProvider>{children}</AuthProvider>
  </RequestCacheProvider>
);

/**
 * Moves the fake clock and lets promises run between the timers, inside `act` so that React takes
 * in the results. The 10 ms are enough while `answersAfter` is 0.
 */
const settle = (ms = 10) => act(() => jest.advanceTimersByTimeAsync(ms));

const showProfile = () => {
  // Filled at each drawing, so a name that shows for a single drawing is caught, too. A set keeps
  // the order in which names were first seen.
  const seen = new Set<string | null | undefined>();
  const { result } = renderHook(
    () => {
      const profile = useProfile();
      seen.add(profile.userInfo?.first_name);
      return { auth: useAuth(), profile };
    },
    { wrapper },
  );
  return { result, seen };
};

// The variables are shared by all tests here and changed by many, so each test starts from the
// same values.
beforeEach(() => {
  jest.useFakeTimers();
  storage.setToken();
  nameOf = { saras: 'سارا', rezas: 'رضا' };
  reply = { status: true };
  educations = [{ name: 'برق' }, { name: 'رایانه' }];
  answersAfter = 0;
  asked = [];
});

test('whoever signs in next never sees the former one, however slow the platform', async () => {
  const { result, seen } = showProfile();
  await settle();
  expect(asked).toEqual([]);
  expect(result.current.profile).toMatchObject({ loaded: false, isLoading: false, userInfo: null });

  await act(() => result.current.auth.login(SARA));
  await settle();
  expect(result.current.profile.userInfo?.first_name).toBe('سارا');

  // The timing matters: Sara's renewal takes 1000 ms and she signs out after 500. Reza signs in
  // about 100 ms later, so her reply arrives while his request is still on its way. The last 2000
  // ms cover both replies.
  answersAfter = 1000;
  act(() => void result.current.profile.mutate());
  await settle(500);
  await act(() => result.current.auth.logout());
  // Names seen from here on belong to the time after she left; hers must not be among them.
  seen.clear();
  await settle(100);
  await act(() => result.current.auth.login(REZA));
  await settle(2000);
  expect([...seen]).toEqual([undefined, 'رضا']);
});

describe('signed in', () => {
  const signIn = async () => {
    const { result } = showProfile();
    await act(() => result.current.auth.login(SARA));
    await settle();
    // Forgets the requests of signing in, so that the tests see just those that their change
    // causes.
    asked = [];
    const run = async (change: (profile: typeof result.current.profile) => Promise<unknown>) => {
      // A failure becomes its message, so a test can compare it like any reply. The change isn't
      // awaited before `settle`: its reply waits for the fake clock, which would then never move.
      const outcome = change(result.current.profile).catch((error: Error) => error.message);
      await settle();
      return outcome;
    };
    return { result, run };
  };

  test('the choices are listed by their ids', async () => {
    const { result } = await signIn();
    expect(result.current.profile).toMatchObject({
      gendersList: [
        { id: '1', title: 'مرد' },
        { id: '2', title: 'زن' },
      ],
      educationsList: [
        { id: '0', title: 'برق' },
        { id: '1', title: 'رایانه' },
      ],
      degreeList: [],
      interestsList: [],
    });
  });

  // An empty object stands for no fields at all. With place 1 missing, the ids stay 0 and 2,
  // because the entries of a profile refer to them.
  test.each([
    ['there is none', {}, []],
    [
      'one of them is gone',
      { 0: { name: 'برق' }, 2: { name: 'عمران' } },
      [
        { id: '0', title: 'برق' },
        { id: '2', title: 'عمران' },
      ],
    ],
  ])(
    'fields of study keep their places, and the profile is there, when %s',
    async (_, sent, expected) => {
      educations = sent;
      const { result } = await signIn();
      expect(result.current.profile).toMatchObject({ loaded: true, educationsList: expected });
    },
  );

  // Without a patch the hook can't tell what the profile has become, so a GET follows the PATCH.
  test('a change is followed by the stored profile', async () => {
    const { run } = await signIn();
    await run(({ updateProfile }) => updateProfile({ mobile: '09120000000' }));
    expect(asked.map((call) => call.split('?')[0])).toEqual(['PATCH profile', 'GET profile']);
  });

  // With a patch there is no GET either way: an accepted change is written into the cache by the
  // patch, a refused one leaves the held profile alone.
  test.each([
    ['taken', true, 'مینا'],
    ['refused without words', false, 'سارا'],
  ])('a change of known outcome that is %s asks for nothing', async (_, status, expected) => {
    const { result, run } = await signIn();
    reply = { status };
    const patch = (profile: UserProfile) => ({ ...profile, user: { first_name: 'مینا' } });
    await run(({ updateProfile }) => updateProfile({ first_name: 'مینا' }, patch));
    expect(asked).toEqual(['PATCH profile']);
    expect(result.current.profile.userInfo?.first_name).toBe(expected);
  });

  // Sent through both ways of changing, since each must treat a refusal alike.
  test.each([
    ['with words fails with them', 'کد درست نیست.', 'کد درست نیست.'],
    ['without words comes back as the reply', undefined, { status: false }],
  ])('a refusal %s', async (_, message, expected) => {
    const { run } = await signIn();
    reply = { status: false, message };
    const proof = { type: 'mobile', code: '11111', mobile: '09121234567' } as const;
    expect(await run(({ updateProfile }) => updateProfile({}))).toEqual(expected);
    expect(await run(({ verifyUser }) => verifyUser(proof))).toEqual(expected);
  });

  // The profile would take 60 seconds and signing in waits 10 ms, so no user is known. The change
  // must fail before any PATCH goes out, as the server stores the whole profile and would lose the
  // rest.
  test('nothing is stored over a profile that never came', async () => {
    nameOf = {};
    answersAfter = 60_000;
    const { run } = await signIn();
    expect(await run(({ updateProfile }) => updateProfile({ first_name: 'مینا' }))).toBe(
      'مشکلی پیش آمد. لطفاً دوباره تلاش کنید.',
    );
    expect(asked).toEqual([]);
  });
});
