import type { Routes } from '#/core/navigation/RouteTable';

export const campaignRoutes = {
  Festival: {
    load: async () => (await import('./festival/FestivalScreen')).FestivalScreen,
    needs: ['festivalId'],
  },
  Promotion: {
    load: async () => (await import('./promotion/PromotionScreen')).PromotionScreen,
    needs: ['slug'],
  },
} satisfies Routes;
