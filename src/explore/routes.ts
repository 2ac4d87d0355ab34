/*
 * Ties each explore route name to a dynamic import, so that naming a route here does not itself
 * load its screen, and declares the parameters and header options some routes need.
 */
import type { Routes } from '#/core/navigation/RouteTable';

export const exploreRoutes = {
  Explore: { load: () => import('./ExploreScreenNew') },
  Products: { load: () => import('./products/ProductsScreen'), needs: ['listType'], header: {} },
  Categories: { load: () => import('./categories/CategoriesNavigator') },
  UniversityMajors: {
    load: () => import('./categories/UniversityMajorsScreen'),
    header: { titleKey: 'home.universityMajors.title' },
  },
  Instructor: { load: () => import('./instructor/InstructorScreen'), needs: ['instructorId'] },
} satisfies Routes;
