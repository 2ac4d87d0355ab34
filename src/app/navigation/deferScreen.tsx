import { type ComponentType, useLayoutEffect, useState } from 'react';

/**
 * A screen whose code is read when it is first opened, and again when that failed. React's own
 * `lazy` would leave the page empty for 0.3 s, however soon the code is there. The file that is read
 * exports nothing else.
 */
export function deferScreen(load: () => Promise<object>): ComponentType {
  let loaded: { Screen?: ComponentType; error?: unknown } = {};

  return function DeferredScreen(props) {
    const [{ Screen, error }, setLoaded] = useState(loaded);

    useLayoutEffect(() => {
      if (Screen) return;
      load().then(
        (file) => {
          const [Screen] = Object.values(file) as ComponentType[];
          loaded = { Screen };
          setLoaded(loaded);
        },
        (error) => setLoaded({ error }),
      );
    }, []);

    if (error) throw error;
    return Screen ? <Screen {...props} /> : null;
  };
}
