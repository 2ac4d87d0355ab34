import type { NavigationState, PartialState } from '@react-navigation/native';
import { backButtonTakers } from 'design-system/foundation';
import { navigationRef } from '#/core/navigation/navigationRef';
import { followInHistory } from '#/platform/pageHistory';
import { getAddress } from './linking';

type AnyState = NavigationState | PartialState<NavigationState>;

/** The pages on the way back, tabs included, without the one in view. */
function countSteps({ routes, index = routes.length - 1, ...state }: AnyState): number {
  const tabs = state.history as { key: string }[] | undefined;
  const way = tabs
    ? routes.filter(({ key }) => tabs.some((tab) => tab.key === key))
    : routes.slice(0, index + 1);
  return way.reduce((sum, route) => sum + 1 + (route.state ? countSteps(route.state) : 0), -1);
}

const readState = (): AnyState => navigationRef.getRootState() ?? { routes: [{ name: 'Splash' }] };

/** Lets a browser's page follow the navigation and its layers; called with each change. */
export const followNavigation = followInHistory({
  countSteps: () => countSteps(readState()) + backButtonTakers.get().length,
  getAddress: () => getAddress(readState()),
  goBack() {
    const takeBackButton = backButtonTakers.get().at(-1);
    if (takeBackButton) takeBackButton();
    else if (navigationRef.canGoBack()) navigationRef.goBack();
  },
  read: readState,
  restore: navigationRef.resetRoot,
});
backButtonTakers.watch(followNavigation);
