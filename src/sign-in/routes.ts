import type { RouteTable } from '#/core/navigation/RouteTable';
import type { SignInParams } from '#/core/navigation/routeParams';

export const signInRoutes: RouteTable<keyof SignInParams> = {};
