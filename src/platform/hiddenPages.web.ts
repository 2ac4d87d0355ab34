import { enableScreens } from 'react-native-screens';

/** Here covered tabs would else stay in the reach of keys and screen readers. */
export function hideCoveredPages() {
  enableScreens();
  leaveHiddenPagesUnmeasured();
}

/**
 * A covered page has no size, and its lists would be told so: they would lay themselves out anew,
 * and stand at their tops when the page comes back.
 */
function leaveHiddenPagesUnmeasured() {
  globalThis.ResizeObserver = class extends ResizeObserver {
    constructor(report: ResizeObserverCallback) {
      super((entries, observer) => {
        const shown = entries.filter(({ target }) => target.getClientRects().length > 0);
        if (shown.length > 0) report(shown, observer);
      });
    }
  };
}
