/*
 * Declares the free course's route, whose screen is imported on demand.
 */
import type { Routes } from '#/core/navigation/RouteTable';

export const freeCourseRoutes = {
  FreeCourse: { load: () => import('./FreeProductScreen'), needs: ['slug'] },
} satisfies Routes;
