/*
 * Draws useAppUpdate inside the request cache and the sign-in it depends on, with fetch replaced.
 * The first group starts from a notice in storage and holds the platform's reply back until the
 * test gives it, so that the state before and after the answer can be told apart. The last test
 * has the platform answer by itself and then changes the user.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AuthProvider } from '#/core/auth/AuthProvider';
import { useAuth } from '#/core/auth/useAuth';
import { navigationRef } from '#/core/navigation/navigationRef';
import type { AppUpdateInfo } from '#/core/records/AppUpdateInfo';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { forgetReplies } from '#/core/requests/replies';
import { storage } from '#/core/storage';
import { useAppUpdate } from './useAppUpdate';

// Makes 20002009 one build newer than the installed one, and a target of 1 outdated.
jest.mock('#/platform/installedBuild', () => ({ installedBuild: 20002008 }));

const wrapper = ({ children }: PropsWithChildren) => (
  <RequestCacheProvider>
    <AuthProvider>{children}</AuthProvider>
  </RequestCacheProvider>
);

// The hook resets the navigation whenever forcing begins or ends, and no navigator is drawn here.
jest.spyOn(navigationRef, 'reset').mockImplementation(() => {});

const NEWER = { target_version: 20002009, nonce: 'n1' };

describe('a notice of the last run', () => {
  const stored = { ...NEWER, frequency: 'every-open' };
  // Set only once the hook has called fetch, so a test must call open first.
  let answer: (reply: object) => void;

  // The notice has to be stored before the hook is drawn, which reads it a single time, for its
  // first state.
  const open = (notice: AppUpdateInfo) => {
    storage.setAppUpdateObject(notice);
    globalThis.fetch = jest.fn(
      () =>
        new Promise<Response>((resolve) => {
          answer = (reply) => resolve(new Response(JSON.stringify(reply)));
        }),
    );
    return renderHook(useAppUpdate, { wrapper }).result;
  };

  // The last column tells two absences apart: null means that nothing is offered, undefined that
  // the stored notice, which has no text, is still on offer.
  test.each([
    ['gives way to one that forces', { ...NEWER, force: true }, null],
    ['goes when it is withdrawn', { target_version: 1 }, null],
    ['stays when it still holds', { ...stored, text: 'تازه‌تر' }, 'تازه‌تر'],
    ['stays when the platform refuses to tell', { status: false }, undefined],
  ])('%s', async (_, reply, text) => {
    const update = open(stored);
    expect(update.current.offeredUpdate).toEqual(stored);
    await act(async () => answer(reply));
    expect(update.current.offeredUpdate ? update.current.offeredUpdate.text : null).toBe(text);
  });

  test('is not offered again once it was declined', async () => {
    const update = open(stored);
    // The reply is a new object, but with the same nonce and build as the declined notice, and by
    // these two the hook knows it again.
    act(() => update.current.closeOffer());
    await act(async () => answer(stored));
    expect(update.current.offeredUpdate).toBeNull();
  });

  test('forces the update until a good reply eases it, also at the next start', async () => {
    const forced = { ...NEWER, force: true };
    const refused = open(forced);
    await act(async () => answer({ status: false, code: 500 }));
    expect(refused.current.forcedUpdate).toEqual(forced);

    // Plays the next start: the refused reply is dropped and a second hook begins from the stored
    // notice.
    forgetReplies({ revalidate: false });
    const eased = open(forced);
    // With n1 as the last offer, a reply named n1 to show once is held. That ends the forcing, and
    // the reply takes the place of the forced notice in storage.
    storage.setLastShowedUpdate('n1', new Date().toISOString());
    await act(async () => answer({ ...NEWER, frequency: 'once' }));
    expect(eased.current.forcedUpdate).toBeNull();
    expect(storage.getAppUpdateObject()).not.toHaveProperty('force');
  });
});

test('whoever signs in is not offered the same build a second time', async () => {
  const notice = { target_version: 20002009, frequency: 'every-open' };
  globalThis.fetch = jest.fn(async () => new Response(JSON.stringify(notice)));
  const { result } = renderHook(() => ({ auth: useAuth(), update: useAppUpdate() }), { wrapper });
  await waitFor(() => expect(result.current.update.offeredUpdate).not.toBeNull());

  act(() => result.current.update.closeOffer());
  // The hook keeps the answer in its own state, so the sign-in brings no new offer.
  await act(() => result.current.auth.login({ token: 'saras', user: { id: 1 } }));
  expect(result.current.update.offeredUpdate).toBeNull();
});
