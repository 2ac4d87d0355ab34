import { preload } from 'swr';
import { homeApi } from '#/catalogue/homeApi';
import type { RequestHandle } from '#/core/http/HttpService';
import { storage } from '#/core/storage';

/** Asks for what Home opens with while something else is still on the screen, and ends when that is there. */
export async function preloadHome(): Promise<void> {
  const [, userId] = storage.getToken() ?? [];
  await Promise.all([
    preloadReply(homeApi.getBanners()),
    preloadReply(homeApi.getUserOverview(userId)),
  ]);
}

const preloadReply = ({ requestCache: { key, fetcher } }: RequestHandle<unknown>) =>
  // Home meets the failure itself, and asks again.
  preload(key(), fetcher).catch(() => {});
