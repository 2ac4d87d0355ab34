/*
 * Gathers the subsystems' screens into one record and turns it into the array of routes that
 * navigators take. Spreading merges by name: should two subsystems' tables hold the same one, the
 * later spread would win without an error.
 */
import { campaignRoutes } from '#/campaigns/routes';
import { checkoutRoutes } from '#/checkout/routes';
import type { RouteTable } from '#/core/navigation/RouteTable';
import type { RootParams } from '#/core/navigation/routeParams';
import { coursePageRoutes } from '#/course-page/routes';
import { discussionRoutes } from '#/discussions/routes';
import { examRoutes } from '#/exams/routes';
import { exploreRoutes } from '#/explore/routes';
import { freeCourseRoutes } from '#/free-course/routes';
import { learningPathRoutes } from '#/learning-paths/routes';
import { myCourseRoutes } from '#/my-courses/routes';
import { noteRoutes } from '#/notes/routes';
import { offlineRoutes } from '#/offline/routes';
import { orderRoutes } from '#/orders/routes';
import { profileRoutes } from '#/profile/routes';
import { studyRoutes } from '#/study/routes';
import { subscriptionRoutes } from '#/subscriptions/routes';
import { supportRoutes } from '#/support/routes';
import { toNamedRoutes } from './toNamedRoutes';

/** `AppNavigator` shows these itself. */
type OwnRoute = 'Splash' | 'AuthStack' | 'MainStack' | 'ForceUpdate';

/** The other screens of the root stack, each subsystem's table in one line. */
const table: RouteTable<Exclude<keyof RootParams, OwnRoute>> = {
  Image: { load: () => import('../image/ImageScreen') },
  ...coursePageRoutes,
  ...checkoutRoutes,
  ...discussionRoutes,
  ...studyRoutes,
  ...noteRoutes,
  ...examRoutes,
  ...orderRoutes,
  ...offlineRoutes,
  ...myCourseRoutes,
  ...exploreRoutes,
  ...freeCourseRoutes,
  ...supportRoutes,
  ...campaignRoutes,
  ...profileRoutes,
  ...learningPathRoutes,
  ...subscriptionRoutes,
};

/**
 * Built once, when the module is first loaded, in the order of the record. A route without `needs`
 * is told apart by all its parameters as JSON, so `{ id: 1 }` and `{ id: 2 }` are two pages; one
 * with `needs` goes by those values alone.
 */
export const rootRoutes = toNamedRoutes(table);
