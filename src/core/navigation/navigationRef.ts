import { createNavigationContainerRef } from '@react-navigation/native';
import type { RootParams } from './routeParams';

/** For code that is no screen; not ready before the navigation container is. */
export const navigationRef = createNavigationContainerRef<RootParams>();
