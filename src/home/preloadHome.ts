import { homeApi } from '#/catalogue/homeApi';
import { preloadReply } from '#/core/requests/preloadReply';
import { storage } from '#/core/storage';

/** Asks for what Home opens with while something else is still on the screen, and ends when that is there. */
export async function preloadHome(): Promise<void> {
  const [, userId] = storage.getToken() ?? [];
  await Promise.all([
    preloadReply(homeApi.getBanners()),
    preloadReply(homeApi.getUserOverview(userId)),
  ]);
}
