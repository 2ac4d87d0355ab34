import type { Routes } from '#/core/navigation/RouteTable';

export const exploreRoutes = {
  Explore: { load: async () => (await import('./ExploreScreenNew')).ExploreScreenNew },
  Products: {
    load: async () => (await import('./products/ProductsScreen')).ProductsScreen,
    needs: ['listType'],
    header: {},
  },
  Categories: {
    load: async () => (await import('./categories/CategoriesNavigator')).CategoriesNavigator,
  },
  UniversityMajors: {
    load: async () => (await import('./categories/UniversityMajorsScreen')).UniversityMajorsScreen,
    header: { titleKey: 'home.universityMajors.title' },
  },
  Instructor: {
    load: async () => (await import('./instructor/InstructorScreen')).InstructorScreen,
    needs: ['instructorId'],
  },
} satisfies Routes;
