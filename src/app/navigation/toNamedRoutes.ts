import type { ComponentType } from 'react';
import type { AppRoute, RouteHeader } from '#/core/navigation/RouteTable';
import type { AnyParams } from '#/core/navigation/routeParams';
import { deferScreen } from './deferScreen';
import { requireParams } from './requireParams';

interface NamedRoute {
  name: string;
  component: ComponentType;
  header?: RouteHeader;
}

/** The routes of a table as navigators take them. */
export const toNamedRoutes = (
  table: {
    [Name in keyof AnyParams]?: AppRoute<Name>;
  },
): NamedRoute[] =>
  Object.entries(table).map(([name, route]) => ({
    name,
    component: requireParams(
      route.needs ?? [],
      deferScreen(route.load as () => Promise<ComponentType>),
      route.header !== undefined,
    ),
    header: route.header,
  }));
