import { useKeyboardHeight, useSnackLift } from 'design-system/foundation';
import { StyleSheet } from 'react-native';
import Animated, { FadeInDown, FadeInUp, FadeOutDown, FadeOutUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type ToastKind, useToastHost } from '#/core/toasts';
import { type ToastConfig, toastConfig } from './toastConfig';

/** A place over the screen, a modal or a sheet where toasts are drawn. */
export function ToastHost({ config = toastConfig }: { config?: ToastConfig }) {
  const toast = useToastHost(Object.keys(config) as ToastKind[]);
  const insets = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const lift = useSnackLift();

  if (!toast) return null;
  const isAtTop = toast.position === 'top';
  return (
    <Animated.View
      key={toast.message}
      role="alert"
      entering={isAtTop ? FadeInUp : FadeInDown}
      exiting={isAtTop ? FadeOutUp : FadeOutDown}
      style={[
        styles.toast,
        isAtTop ? { top: insets.top } : { bottom: insets.bottom + keyboardHeight + lift },
      ]}
    >
      {config[toast.kind]?.(toast)}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    alignItems: 'center',
    // The space around a toast lets touches through.
    pointerEvents: 'box-none',
  },
});
