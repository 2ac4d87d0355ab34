import type { NavigationAction, Router, TabNavigationState } from '@react-navigation/native';
import type { TabParams } from '#/core/navigation/routeParams';

type Tabs = TabNavigationState<TabParams>;

/**
 * The way back through the tabs: from any of them to Home, and from there out of them. Tabs that were
 * opened over a page for one of them, as a course opens the cart, are left from that one, too.
 */
export const leadThroughTabs =
  (firstTab: keyof TabParams) =>
  <Action extends NavigationAction>(
    router: Router<Tabs, Action>,
  ): Partial<Router<Tabs, Action>> => {
    const withWayBack = (tabs: Tabs): Tabs => {
      const isLast = ({ name }: { name: string }) => name === 'Home' || name === firstTab;
      const shown = tabs.routes.slice(tabs.index, tabs.index + 1);
      const way = shown.some(isLast)
        ? shown
        : [...tabs.routes.filter(({ name }) => name === 'Home'), ...shown];
      return { ...tabs, history: way.map(({ key }) => ({ type: 'route', key })) };
    };

    return {
      getInitialState: (config) => withWayBack(router.getInitialState(config)),
      getRehydratedState: (tabs, config) => withWayBack(router.getRehydratedState(tabs, config)),
      getStateForRouteFocus: (tabs, key) => withWayBack(router.getStateForRouteFocus(tabs, key)),
      getStateForAction(tabs, action, config) {
        const next = router.getStateForAction(tabs, action, config);
        return next?.stale === false ? withWayBack(next) : next;
      },
    };
  };
