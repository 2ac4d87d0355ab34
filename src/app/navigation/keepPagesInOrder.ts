import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { RootParams } from '#/core/navigation/routeParams';

type Stack = StackNavigationState<RootParams>;

/**
 * A page that opens while it lies beneath others would be moved up. Android then keeps the views of those
 * above it for ever, and nothing below them can be pressed: here a new one takes its place.
 */
export const keepPagesInOrder = <Action extends NavigationAction>(
  router: Router<Stack, Action>,
): Partial<Router<Stack, Action>> => {
  const getStateForAction: Router<Stack, Action>['getStateForAction'] = (state, action, config) => {
    const next = router.getStateForAction(state, action, config);
    const top = next?.routes.at(-1)?.key;
    const place = state.routes.slice(0, -1).findIndex(({ key }) => key === top);
    // Where pages above it have closed instead, there are fewer.
    if (place === -1 || next?.routes.length !== state.routes.length) return next;
    const routes = state.routes.filter((_, index) => index !== place);
    // There may be another one.
    return getStateForAction({ ...state, routes, index: routes.length - 1 }, action, config);
  };
  return { getStateForAction };
};
