import type { RouteProp } from '@react-navigation/native';
import type { AnyParams } from './routeParams';

/** What a navigator hands to the screen of a route; the way on is `useAppNavigation`. */
export interface ScreenProps<Name extends keyof AnyParams> {
  route: RouteProp<AnyParams, Name>;
}
