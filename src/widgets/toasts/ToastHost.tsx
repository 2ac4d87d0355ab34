import { useReadOut, useSnackPlace } from 'design-system/foundation';
import { StyleSheet } from 'react-native';
import Animated, { FadeInDown, FadeInUp, FadeOutDown, FadeOutUp } from 'react-native-reanimated';
import { type Toast, type ToastKind, useToastHost } from '#/core/toasts';
import { type ToastConfig, toastConfig } from './toastConfig';

/** A place over the screen, a modal or a sheet where toasts are drawn. */
export function ToastHost({ config = toastConfig }: { config?: ToastConfig }) {
  const toast = useToastHost(Object.keys(config) as ToastKind[]);
  // The space around it is its own: see `toastConfig`.
  const { onLayout, style } = useSnackPlace(toast?.position, 0);
  const readOut = useReadOut(toast && getWords(toast));

  if (!toast) return null;
  const isAtTop = toast.position === 'top';
  return (
    <Animated.View
      key={toast.message}
      {...readOut}
      entering={isAtTop ? FadeInUp : FadeInDown}
      exiting={isAtTop ? FadeOutUp : FadeOutDown}
      onLayout={onLayout}
      style={[styles.toast, style]}
    >
      {config[toast.kind]?.(toast)}
    </Animated.View>
  );
}

const getWords = (toast: Toast) =>
  toast.kind === 'undo' ? `${toast.message}\n${toast.actionLabel}` : toast.message;

const styles = StyleSheet.create({
  toast: {
    zIndex: 1,
    alignItems: 'center',
    // The space around a toast lets touches through.
    pointerEvents: 'box-none',
  },
});
