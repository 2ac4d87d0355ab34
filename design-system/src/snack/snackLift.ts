import { useSyncExternalStore } from 'react';
import { createRegister } from '../createRegister';

const bars = createRegister<{ height: number }>();

/** Keeps snacks and toasts clear of a bar at the foot of the screen, until the returned function is called. */
export const liftSnacks = (height: number) => bars.add({ height });

/** How far above its usual place a snack or toast at the bottom stands. */
export const useSnackLift = () =>
  useSyncExternalStore(bars.watch, () => Math.max(0, ...bars.get().map(({ height }) => height)));
