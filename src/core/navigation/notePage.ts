import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from './navigationRef';

/**
 * Notes the page in view, and tells later whether it still is. A sheet or a modal counts as the page
 * that it lies over; a page that covers another one is in its place, whoever opened it.
 */
export function notePage(): () => boolean {
  const page = readOpenRoutes().at(-1);
  return () => !page || readOpenRoutes().includes(page);
}

const readOpenRoutes = () =>
  keysInView(navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** Of the page in view and of the navigators around it, which may not have opened theirs yet. */
function keysInView(state?: NavigationState | PartialState<NavigationState>): string[] {
  const { key, state: inner } = state?.routes[state.index ?? 0] ?? {};
  return key ? [key, ...keysInView(inner)] : [];
}
