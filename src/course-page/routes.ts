import type { RouteTable } from '#/core/navigation/RouteTable';

export const coursePageRoutes: RouteTable<'ProductInfo'> = {
  ProductInfo: {
    load: async () => (await import('./ProductInfoScreen')).ProductInfoScreen,
    needs: ['productId'],
  },
};
