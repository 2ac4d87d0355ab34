import type { RouteTable } from '#/core/navigation/RouteTable';

export const campaignRoutes: RouteTable<'Festival' | 'Promotion'> = {
  Festival: {
    load: async () => (await import('./festival/FestivalScreen')).FestivalScreen,
    needs: ['festivalId'],
  },
  Promotion: {
    load: async () => (await import('./promotion/PromotionScreen')).PromotionScreen,
    needs: ['slug'],
  },
};
