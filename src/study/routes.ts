import type { RouteTable } from '#/core/navigation/RouteTable';

export const studyRoutes: RouteTable<'ProductAccess'> = {
  ProductAccess: {
    load: async () => (await import('./bought-course/ProductAccessScreen')).ProductAccessScreen,
  },
};
