import type { ViewProps } from 'react-native';

/** Tells whether the keys are in a view; on a phone they never are. */
export const keyFocus = (_onChange: (isInside: boolean) => void): ViewProps => ({});
