import { useSyncExternalStore } from 'react';

const bars = new Set<{ height: number }>();
let notify = () => {};

/** Keeps snacks clear of a bar at the foot of the screen, until the returned function is called. */
export function liftSnacks(height: number): () => void {
  const bar = { height };
  bars.add(bar);
  notify();
  return () => {
    bars.delete(bar);
    notify();
  };
}

function subscribe(onChange: () => void) {
  notify = onChange;
  return () => {
    notify = () => {};
  };
}

/** How far above its usual place a snack at the bottom stands. */
export const useSnackLift = () =>
  useSyncExternalStore(subscribe, () => Math.max(0, ...[...bars].map(({ height }) => height)));
