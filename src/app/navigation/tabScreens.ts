import type { ComponentType } from 'react';
import type { TabParams } from '#/core/navigation/routeParams';
import { HomeScreen } from '#/home/HomeScreen';
import { deferScreen } from './deferScreen';

/** The five tabs' screens. Home is drawn at every start, so its code is no separate piece. */
export const tabScreens: Record<keyof TabParams, ComponentType> = {
  Profile: deferScreen(async () => (await import('#/profile/menu/ProfileScreen')).ProfileScreen),
  MyCourses: deferScreen(
    async () => (await import('#/my-courses/MyCoursesScreen')).MyCoursesScreen,
  ),
  Cart: deferScreen(async () => (await import('#/checkout/cart/CartScreen')).CartScreen),
  Categories: deferScreen(
    async () => (await import('#/explore/categories/CategoriesNavigator')).CategoriesNavigator,
  ),
  Home: HomeScreen,
};
