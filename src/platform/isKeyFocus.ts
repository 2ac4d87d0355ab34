import type { FocusEvent } from 'react-native';

/** Whether keys have brought the focus, and not a press, which also does in a browser. */
export const isKeyFocus = (_event: FocusEvent) => true;
