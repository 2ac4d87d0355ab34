/*
 * Turns the sign-in table into routes as navigators take them.
 */
import { signInRoutes as routes } from '#/sign-in/routes';
import { toNamedRoutes } from './toNamedRoutes';

export const signInRoutes = toNamedRoutes(routes);
