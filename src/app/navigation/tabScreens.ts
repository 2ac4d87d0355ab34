import type { ComponentType } from 'react';
import type { TabParams } from '#/core/navigation/routeParams';
import { HomeScreen } from '#/home/HomeScreen';
import { deferScreen } from './deferScreen';

/** The five tabs' screens. Home is drawn at every start, so its code is no separate piece. */
export const tabScreens: Record<keyof TabParams, ComponentType> = {
  Profile: deferScreen(() => import('#/profile/menu/ProfileScreen')),
  MyCourses: deferScreen(() => import('#/my-courses/MyCoursesScreen')),
  Cart: deferScreen(() => import('#/checkout/cart/CartScreen')),
  Categories: deferScreen(() => import('#/explore/categories/CategoriesNavigator')),
  Home: HomeScreen,
};
