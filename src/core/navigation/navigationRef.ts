import { createNavigationContainerRef } from '@react-navigation/native';
import type { RootParams } from './routeParams';

declare global {
  /** Browser tests open by it what no link leads to. */
  var appNavigation: typeof navigationRef;
}

/** For code that is no screen; not ready before the navigation container is. */
export const navigationRef = createNavigationContainerRef<RootParams>();
globalThis.appNavigation = navigationRef;
