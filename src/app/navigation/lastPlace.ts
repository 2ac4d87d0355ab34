import type { InitialState, NavigationState } from '@react-navigation/native';

let place: NavigationState | undefined;

/** Notes where somebody is: the app's page may be made anew beneath them. */
export function notePlace(state: NavigationState | undefined) {
  place = state;
}

/** Where they were; told once, so that a place which can't be drawn is left at the next try. */
export function takePlace(): InitialState | undefined {
  if (!place) return;
  const { routes } = place;
  place = undefined;
  return {
    routes: routes.map((route, index) =>
      // Else its tabs would show again the one that they were once opened for.
      route.state
        ? { ...route, params: index > 0 ? { ...route.params, initial: false } : {} }
        : route,
    ),
  };
}
