import { homeApi } from '#/catalogue/homeApi';
import { firstCards } from '#/catalogue/sections/useInfiniteProductSectionCards';
import { preloadReply } from '#/core/requests/preloadReply';
import { storage } from '#/core/storage';

/**
 * Asks for what Home opens with while something else is still on the screen. Ends when Home, which is
 * drawn meanwhile, has its first cards, or knows that there will be none.
 */
export async function preloadHome(): Promise<void> {
  const [, userId] = storage.getToken() ?? [];
  const [overview] = await Promise.all([
    preloadReply(homeApi.getUserOverview(userId)),
    preloadReply(homeApi.getBanners()),
  ]);
  if (overview?.status) await firstCards;
}
