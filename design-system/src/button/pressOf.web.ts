import type { PressOptions } from './pressOf';

/**
 * A browser takes the focus from a disabled button, and keys pass it over: whoever had put a course into
 * the cart, or had written a text, was nowhere. So it is only called disabled.
 */
export function pressOf<Press>({
  inProgress,
  disabled,
  activeOpacity,
  accessibilityLabel,
  onPress,
}: PressOptions<Press>) {
  const isReady = !inProgress && !disabled;
  return {
    ref(button: HTMLElement | null) {
      if (isReady) button?.removeAttribute('aria-disabled');
      else button?.setAttribute('aria-disabled', 'true');
    },
    accessibilityLabel,
    'aria-busy': inProgress,
    activeOpacity: isReady ? activeOpacity : 1,
    onPress: isReady ? onPress : undefined,
  };
}
