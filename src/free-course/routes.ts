import type { Routes } from '#/core/navigation/RouteTable';

export const freeCourseRoutes = {
  FreeCourse: {
    load: async () => (await import('./FreeProductScreen')).FreeProductScreen,
    needs: ['slug'],
  },
} satisfies Routes;
