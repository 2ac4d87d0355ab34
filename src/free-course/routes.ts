import type { RouteTable } from '#/core/navigation/RouteTable';

export const freeCourseRoutes: RouteTable<'FreeCourse'> = {
  FreeCourse: {
    load: async () => (await import('./FreeProductScreen')).FreeProductScreen,
    needs: ['slug'],
  },
};
