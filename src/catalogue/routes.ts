import type { RouteTable } from '#/core/navigation/RouteTable';

export const catalogueRoutes: RouteTable<'ProductInfo'> = {
  ProductInfo: {
    load: async () => (await import('./product-info/ProductInfoScreen')).ProductInfoScreen,
    needs: ['productId'],
  },
};
