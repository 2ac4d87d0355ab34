import type { StyleProp, ViewStyle } from 'react-native';
import type { IconName } from '../icon/Icon';
import type { AppTextProps } from '../text/AppText';

export type SnackVariant = 'default' | 'info' | 'success' | 'error' | 'warning' | 'primary';

export interface SnackContent {
  text?: string;
  textProps?: AppTextProps;
  /** Stands at the right end, after the message. */
  icon?: IconName;
  variant?: SnackVariant;
  /** True draws the close button, false leaves it out: the name says the opposite. */
  hideCloseIcon?: boolean;
  buttonLabel?: string;
  /** Does not close the snack. */
  onButtonPress?: () => void;
  actionButtonLeftIcon?: IconName;
  actionButtonRightIcon?: IconName;
  style?: StyleProp<ViewStyle>;
}

export interface SnackOptions extends SnackContent {
  position?: 'top' | 'bottom';
  /** Milliseconds until the snack leaves by itself; with 0 it stays. */
  timeout?: number;
  swipeToDismiss?: boolean;
  /** The user closed the snack, by its button or a swipe. */
  onClose?: () => void;
  /** The snack has left the screen, however it left; never called when a newer one replaced it. */
  onDismiss?: () => void;
}

/** Takes a snack to show, or nothing to hide the one that shows. */
type SnackListener = (options?: SnackOptions) => void;

let defaults: SnackOptions = {
  variant: 'default',
  position: 'bottom',
  timeout: 4000,
  swipeToDismiss: true,
};
let listener: SnackListener | undefined;
let shownCount = 0;

export function configureSnackDefaults(options: SnackOptions) {
  defaults = { ...defaults, ...options };
}

/** Shows a short message over everything, in place of the one before it. */
export function showSnack(options: SnackOptions | string): { id: number } | undefined {
  if (!listener) return undefined;
  shownCount += 1;
  listener({ ...defaults, ...(typeof options === 'string' ? { text: options } : options) });
  return { id: shownCount };
}

export function hideSnack() {
  listener?.();
}

export function setSnackbarListener(newListener: SnackListener | undefined) {
  listener = newListener;
}
