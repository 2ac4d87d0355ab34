import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { RootParams } from '#/core/navigation/routeParams';

type Stack = StackNavigationState<RootParams>;

/**
 * A page that opens while it lies beneath others would be moved up. Android then keeps the views of those
 * above it for ever, and nothing below them can be pressed: here a new one takes its place.
 */
export const keepPagesInOrder = <Action extends NavigationAction>(
  router: Router<Stack, Action>,
): Partial<Router<Stack, Action>> => ({
  getStateForAction(state, action, config) {
    const next = router.getStateForAction(state, action, config);
    const place = state.routes.findIndex(({ key }) => key === next?.routes.at(-1)?.key);
    if (place === -1 || place === (next?.routes.length ?? 0) - 1) return next;
    const routes = state.routes.filter((_, index) => index !== place);
    return router.getStateForAction({ ...state, routes, index: routes.length - 1 }, action, config);
  },
});
