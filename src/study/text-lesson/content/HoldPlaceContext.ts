import { createContext } from 'react';
import type { View } from 'react-native';

/** Call it as a view takes another height, which follows from its width: whatever is read below stays in place. */
export type HoldPlace = (view: View | null, toHeight: (width: number) => number) => void;

/** Browsers do so by themselves. */
export const HoldPlaceContext = createContext<HoldPlace>(() => {});
