import type { ComponentType } from 'react';
import type { PlainTextKey } from '#/texts/t';
import type { AnyParams } from './routeParams';
import type { ScreenProps } from './ScreenProps';

export interface RouteHeader {
  /** Without one the screen sets its title itself, once it knows it. */
  titleKey?: PlainTextKey;
  textAlign?: 'center' | 'right';
  /** Closes the screen at the right end, in place of the back arrow. */
  hasCloseButton?: boolean;
}

export interface AppRoute<Name extends keyof AnyParams> {
  /** Reads the file of its screen, which exports nothing else, when the route is first opened. */
  load: () => Promise<Record<string, ComponentType<ScreenProps<Name>>>>;
  /** Shows what is the signed-in user's own: see `forSignedIn`. */
  isPersonal?: boolean;
  /** The parameters without which there is nothing to show: they tell what a page is about. */
  needs?: readonly (keyof NonNullable<AnyParams[Name]> & string)[];
  header?: RouteHeader;
}

/** A screen for each of the names. */
export type RouteTable<Names extends keyof AnyParams> = { [Name in Names]: AppRoute<Name> };

/** What a subsystem hands to the navigators. */
export type Routes = Partial<RouteTable<keyof AnyParams>>;
