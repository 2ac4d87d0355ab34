import { type ComponentType, lazy } from 'react';
import type { TabParams } from '#/core/navigation/routeParams';
import { HomeScreen } from '#/home/HomeScreen';

/** The five tabs' screens. Home is drawn at every start, so its code is no separate piece. */
export const tabScreens: Record<keyof TabParams, ComponentType> = {
  Profile: lazy(async () => ({
    default: (await import('#/profile/menu/ProfileScreen')).ProfileScreen,
  })),
  MyCourses: lazy(async () => ({
    default: (await import('#/my-courses/MyCoursesScreen')).MyCoursesScreen,
  })),
  Cart: lazy(async () => ({ default: (await import('#/checkout/cart/CartScreen')).CartScreen })),
  Categories: lazy(async () => ({
    default: (await import('#/explore/categories/CategoriesNavigator')).CategoriesNavigator,
  })),
  Home: HomeScreen,
};
