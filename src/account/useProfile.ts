import { unstable_serialize, useSWRConfig } from 'swr';
import { userApi } from '#/core/api/userApi';
import { useAuth } from '#/core/auth/useAuth';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { isAccepted } from '#/core/http/isAccepted';
import type { ProfileUser, UserProfile } from '#/core/records/UserProfile';
import type { RequestOptions } from '#/core/requests/RequestOptions';
import { useAwaited } from '#/core/requests/useAwaited';
import { whileInView } from '#/core/requests/whileWanted';
import { useLatestCallback } from '#/core/useLatestCallback';
import { t } from '#/texts/t';
import { mergeProfile, type ProfileChanges } from './mergeProfile';

type MobileProof = Parameters<typeof userApi.verify>[0];

/**
 * The signed-in user's profile with the choices it offers, and the ways to change it. A change that
 * the server refuses fails with the server's words; a refusal without any comes back as the reply,
 * which the screen hands to `accepted`.
 */
export function useProfile(options?: RequestOptions) {
  const { isLoggedIn } = useAuth();
  const { cache } = useSWRConfig();
  // Nothing that is being written on a form goes when the platform refuses to renew it.
  const [profile = null, request] = useAwaited(
    isLoggedIn ? userApi.getProfile(true) : null,
    ({ data }) => data?.user && data,
    options,
  );
  const { mutate } = request;
  const userInfo = profile?.user ?? null;

  /** As it is now, also for a page that was left and still offers to take back a change. */
  function readUser(): ProfileUser | null {
    const held = cache.get(unstable_serialize(userApi.getProfile(true).requestCache.key()));
    return (held?.data as ApiResponse<{ data: UserProfile }>)?.data?.user ?? userInfo;
  }

  /** Told what the profile becomes by the change, it isn't asked for anew. */
  async function update(changes: ProfileChanges, patch?: (profile: UserProfile) => UserProfile) {
    const user = readUser();
    // The server stores the whole profile: what isn't known here would be wiped there.
    if (!user) throw new Error(t('common.defaultNetworkError'));
    const reply = await userApi.updateProfile(mergeProfile(user, changes)).fetchInBackground();
    const isStored = isAccepted(reply);
    if (!patch) await mutate();
    else if (isStored) {
      await mutate((held) => held?.data && { ...held, data: patch(held.data) }, {
        revalidate: false,
      });
    }
    return reply;
  }

  async function verify(proof: MobileProof) {
    const reply = await userApi.verify(proof).fetchInBackground();
    if (isAccepted(reply)) await mutate();
    return reply;
  }

  return {
    request,
    isLoading: request.isLoading,
    mutate,
    profile,
    userInfo,
    loaded: profile !== null,
    degreeList: toPickerItems(profile?.educations_degree),
    gendersList: toPickerItems(profile?.gender),
    // Entries name them by their places, which stay when the server leaves others out between them.
    educationsList: Object.entries(profile?.educations ?? []).flatMap(([id, field]) =>
      field?.name ? { id, title: field.name } : [],
    ),
    interestsList: profile?.interests ?? [],
    // Other pages show the profile, too: it is renewed even when the page that changed it was left.
    updateProfile: useLatestCallback((...change: Parameters<typeof update>) =>
      whileInView(update(...change)),
    ),
    /** For a change that can be taken back, also once its page was left. */
    updateInBackground: useLatestCallback(update),
    verifyUser: (proof: MobileProof) => whileInView(verify(proof)),
  };
}

/** Titles by id. Numeric ids come in ascending order, as objects list them. */
const toPickerItems = (titles: Record<string, string> = {}) =>
  Object.entries(titles).flatMap(([id, title]) => (title ? { id, title } : []));
