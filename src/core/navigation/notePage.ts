import { navigationRef } from './navigationRef';

/**
 * Notes the page in view, and tells later whether it still is. A sheet or a modal counts as the page
 * that it lies over; a page that covers another one is in its place, whoever opened it.
 */
export function notePage(): () => boolean {
  const page = readOpenRoutes().at(-1);
  return () => !page || readOpenRoutes().includes(page);
}

/** The keys of the page in view and of the navigators around it, which may not have opened theirs yet. */
function readOpenRoutes(): string[] {
  const keys: string[] = [];
  let state: OpenRoutes | undefined = navigationRef.isReady()
    ? navigationRef.getRootState()
    : undefined;
  while (state) {
    const route: OpenRoutes['routes'][number] | undefined = state.routes[state.index ?? 0];
    if (route?.key) keys.push(route.key);
    state = route?.state;
  }
  return keys;
}

/** What the states of all navigators have in common, also of those that have only just opened. */
interface OpenRoutes {
  index?: number;
  routes: readonly { key?: string; state?: OpenRoutes }[];
}
