import type { PagePlace } from './pageHistory';

export const readPageAddress = () => location.pathname + location.search;

/** In which a layer is gone, and the page that it opened is there: one change. */
const SETTLING_MS = 50;

/**
 * Keeps the page's history as long as the way back in the app: so the browser's back button does what a
 * phone's does, one step with each press.
 */
export function followInHistory<Place>(place: PagePlace<Place>): () => void {
  /** Where one was at each step. */
  const places = new Map<number, Place>();
  let depth = Number(history.state?.depth ?? 0);
  let isTravelling = false;
  let timer: ReturnType<typeof setTimeout>;

  const settleSoon = () => {
    clearTimeout(timer);
    timer = setTimeout(settle, SETTLING_MS);
  };

  function settle() {
    if (isTravelling) return;
    const steps = place.countSteps();
    if (steps < depth) {
      isTravelling = true;
      history.go(steps - depth);
      return;
    }
    if (steps === depth) history.replaceState({ depth }, '', place.getAddress());
    while (depth < steps) {
      depth += 1;
      history.pushState({ depth }, '', place.getAddress());
    }
    places.set(depth, place.read());
  }

  addEventListener('popstate', ({ state }) => {
    const arrived = Number(state?.depth ?? 0);
    if (isTravelling) {
      isTravelling = false;
      depth = arrived;
      settle();
      return;
    }
    const former = places.get(arrived);
    if (arrived < depth) place.goBack();
    else if (former) place.restore(former);
    depth = arrived;
    settleSoon();
  });
  // Back may be pressed as soon as a page shows.
  return () => (place.countSteps() > depth ? settle() : settleSoon());
}
