/*
 * Imports each campaign page on demand and names the route parameter it reads.
 */
import type { Routes } from '#/core/navigation/RouteTable';

export const campaignRoutes = {
  Festival: { load: () => import('./festival/FestivalScreen'), needs: ['festivalId'] },
  Promotion: { load: () => import('./promotion/PromotionScreen'), needs: ['slug'] },
} satisfies Routes;
