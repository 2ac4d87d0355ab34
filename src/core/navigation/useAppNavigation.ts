import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useMemo } from 'react';
import type { AnyParams, TabParams } from './routeParams';

/** A route's name, with its parameters where it has any that are needed. */
export type Destination = {
  [Name in keyof AnyParams]: undefined extends AnyParams[Name]
    ? [name: Name, params?: AnyParams[Name]]
    : [name: Name, params: AnyParams[Name]];
}[keyof AnyParams];

interface Navigator {
  dispatch(action: NavigationAction | ((state: NavigationState) => NavigationAction)): void;
  setOptions(options: object): void;
  setParams(params: object): void;
  goBack(): void;
  canGoBack(): boolean;
  isFocused(): boolean;
}

const isSamePage = (
  route: NavigationState['routes'][number] | undefined,
  name: string,
  params: object = {},
) => {
  const known: Record<string, unknown> = { ...route?.params };
  // A link brings a number as a text.
  const isSame = ([key, value]: [string, unknown]) => String(known[key]) === String(value);
  return route?.name === name && Object.entries(params).every(isSame);
};

const createAppNavigation = (navigator: Navigator) => ({
  /** Opens a page, or goes back to the one about the same subject and gives it the new parameters. */
  navigate(...[name, params]: Destination) {
    navigator.dispatch(CommonActions.navigate(name, params, { pop: true }));
  },
  /** Opens a page over this one, and closes none but a former one about the same subject. */
  open(...[name, params]: Destination) {
    navigator.dispatch(StackActions.push(name, params));
  },
  /** Draws a page out of sight, which then opens at once. */
  preload(...[name, params]: Destination) {
    navigator.dispatch(CommonActions.preload(name, params));
  },
  /** Opens the tabs once more over this page, to which back leads. */
  openTab(screen: keyof TabParams) {
    if (navigator.isFocused()) navigator.dispatch(StackActions.push('MainStack', { screen }));
  },
  /** Shows another subject in the place of a page of the same kind; from any other page it opens one. */
  turnTo(...[name, params]: Destination) {
    navigator.dispatch(({ routes, index }) =>
      routes[index]?.name === name
        ? StackActions.replace(name, params)
        : CommonActions.navigate(name, params, { pop: true }),
    );
  },
  /** Takes this page's place, also while another one lies over it. */
  replace(...[name, params]: Destination) {
    navigator.dispatch(({ key }) => ({ ...StackActions.replace(name, params), target: key }));
  },
  /** Takes this page's place, or leads back to the other page where that lies right beneath. */
  giveWayTo(...[name, params]: Destination) {
    navigator.dispatch(({ key, routes, index }) => {
      const isBeneath = isSamePage(routes[index - 1], name, params);
      const action = isBeneath ? StackActions.pop() : StackActions.replace(name, params);
      return { ...action, target: key };
    });
  },
  /**
   * Opens a page anew in this one's place and in that of its like right beneath: whoever goes to and fro
   * between the two has only one of them on the way back.
   */
  reopen(...[name, params]: Destination) {
    navigator.dispatch((state) => {
      const beneath = state.routes.slice(0, -1);
      if (beneath.at(-1)?.name === name) beneath.pop();
      const routes = [...beneath, { name, params }];
      return CommonActions.reset({ ...state, routes, index: beneath.length });
    });
  },
  /** Leaves this page for one beneath it, or for a new one when there is none. */
  popTo(...[name, params]: Destination) {
    navigator.dispatch(StackActions.popTo(name, params));
  },
  /** Only from the page in view: a busy phone takes a second press before it draws the next one. */
  goBack() {
    if (navigator.isFocused()) navigator.goBack();
  },
  canGoBack: () => navigator.canGoBack(),
  /** Goes back, or to the app's start where nothing lies beneath this page. */
  leave() {
    if (!navigator.isFocused()) return;
    if (navigator.canGoBack()) navigator.goBack();
    else navigator.dispatch(StackActions.replace('Splash'));
  },
  setOptions: (options: StackNavigationOptions) => navigator.setOptions(options),
  /** Changes parameters of this page: one that was acted on once is cleared by it. */
  setParams: (params: object) => navigator.setParams(params),
});

export type AppNavigation = ReturnType<typeof createAppNavigation>;

export function useAppNavigation(): AppNavigation {
  const navigator = useNavigation();
  return useMemo(() => createAppNavigation(navigator), [navigator]);
}
