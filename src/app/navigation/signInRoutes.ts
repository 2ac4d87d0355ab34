import type { RouteTable } from '#/core/navigation/RouteTable';
import type { SignInParams } from '#/core/navigation/routeParams';
import { toNamedRoutes } from './toNamedRoutes';

const table: RouteTable<keyof SignInParams> = {};

export const signInRoutes = toNamedRoutes(table);
