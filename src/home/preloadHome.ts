import { preload, unstable_serialize } from 'swr';
import { homeApi } from '#/catalogue/homeApi';
import type { RequestHandle } from '#/core/http/HttpService';
import { inquire } from '#/core/requests/inquiries';
import { storage } from '#/core/storage';

/** Asks for what Home opens with while something else is still on the screen. */
export function preloadHome() {
  const [, userId] = storage.getToken() ?? [];
  preloadReply(homeApi.getBanners());
  preloadReply(homeApi.getUserOverview(userId));
}

function preloadReply({ requestCache: { key, fetcher } }: RequestHandle<unknown>) {
  // Home meets the failure itself, and asks again.
  preload(key(), () => inquire(unstable_serialize(key()), fetcher)).catch(() => {});
}
