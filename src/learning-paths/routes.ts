/*
 * Registers the two learning path screens, each imported only when its `load` is called and each
 * needing a slug.
 */
import type { Routes } from '#/core/navigation/RouteTable';

export const learningPathRoutes = {
  HowToLearn: { load: () => import('./path/HowToLearnScreen'), needs: ['slug'], header: {} },
  Program: { load: () => import('./program/ProgramScreen'), needs: ['slug'], header: {} },
} satisfies Routes;
