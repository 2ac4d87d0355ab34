import type { Routes } from '#/core/navigation/RouteTable';

export const coursePageRoutes = {
  ProductInfo: {
    load: async () => (await import('./ProductInfoScreen')).ProductInfoScreen,
    needs: ['productId'],
  },
} satisfies Routes;
