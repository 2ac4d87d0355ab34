import { preload } from 'swr';
import { homeApi } from '#/catalogue/homeApi';
import type { RequestHandle } from '#/core/http/HttpService';
import { storage } from '#/core/storage';

/** Asks for what Home opens with while something else is still on the screen. */
export function preloadHome() {
  const [, userId] = storage.getToken() ?? [];
  preloadReply(homeApi.getBanners());
  preloadReply(homeApi.getUserOverview(userId));
}

function preloadReply({ requestCache: { key, fetcher } }: RequestHandle<unknown>) {
  // Home meets the failure itself, and asks again.
  preload(key(), fetcher).catch(() => {});
}
