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

type AnyState = NavigationState | PartialState<NavigationState>;

/** The keys of the page in view and of the navigators around it, which may not have opened theirs yet. */
function readOpenRoutes(
  state: AnyState | undefined = navigationRef.isReady() ? navigationRef.getRootState() : undefined,
): string[] {
  const { key, state: inner } = state?.routes[state.index ?? 0] ?? {};
  return key ? [key, ...(inner ? readOpenRoutes(inner) : [])] : [];
}
