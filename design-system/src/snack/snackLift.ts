import { useSyncExternalStore } from 'react';

const bars = new Set<{ height: number }>();
const listeners = new Set<() => void>();

function notify() {
  for (const listener of listeners) listener();
}

/** Keeps snacks and toasts clear of a bar at the foot of the screen, until the returned function is called. */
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
  listeners.add(onChange);
  return () => {
    listeners.delete(onChange);
  };
}

/** How far above its usual place a snack or toast at the bottom stands. */
export const useSnackLift = () =>
  useSyncExternalStore(subscribe, () => Math.max(0, ...[...bars].map(({ height }) => height)));
