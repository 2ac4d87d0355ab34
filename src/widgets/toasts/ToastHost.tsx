import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeInUp, FadeOutDown, FadeOutUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type ToastKind, useToastHost } from '#/core/toasts';
import { type ToastConfig, toastConfig } from './toastConfig';

interface ToastHostProps {
  config?: ToastConfig;
  isVisible?: boolean;
}

/** A place over the screen, a modal or a sheet where toasts are drawn. */
export function ToastHost({ config = toastConfig, isVisible }: ToastHostProps) {
  const toast = useToastHost(Object.keys(config) as ToastKind[], isVisible);
  const insets = useSafeAreaInsets();
  const isAtTop = toast?.position === 'top';

  return (
    <View style={[styles.host, isAtTop ? { top: insets.top } : { bottom: insets.bottom }]}>
      {toast && (
        <Animated.View
          key={toast.message}
          entering={isAtTop ? FadeInUp : FadeInDown}
          exiting={isAtTop ? FadeOutUp : FadeOutDown}
        >
          <Pressable accessibilityRole="alert" onPress={toast.onPress} style={styles.toast}>
            {config[toast.kind]?.(toast)}
          </Pressable>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  host: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none', zIndex: 1 },
  toast: { alignItems: 'center' },
});
