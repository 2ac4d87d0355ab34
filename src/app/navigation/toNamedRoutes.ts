import { type ComponentType, lazy } from 'react';
import type { AppRoute, RouteHeader } from '#/core/navigation/RouteTable';
import type { AnyParams } from '#/core/navigation/routeParams';

interface NamedRoute {
  name: string;
  component: ComponentType;
  header?: RouteHeader;
}

/** The routes of a table as navigators take them; a screen's code is read when it is first opened. */
export const toNamedRoutes = (
  table: {
    [Name in keyof AnyParams]?: AppRoute<Name>;
  },
): NamedRoute[] =>
  Object.entries(table).map(([name, route]) => ({
    name,
    component: lazy(async () => ({ default: (await route.load()) as ComponentType })),
    header: route.header,
  }));
