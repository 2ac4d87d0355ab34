import type { RouteTable } from '#/core/navigation/RouteTable';

export const exploreRoutes: RouteTable<'Explore'> = {
  Explore: { load: async () => (await import('./ExploreScreenNew')).ExploreScreenNew },
};
