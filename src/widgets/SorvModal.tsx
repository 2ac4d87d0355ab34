import { useTheme } from 'design-system';
import { AboveKeyboard, ModalLayer } from 'design-system/foundation';
import type { PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ToastHost } from './toasts/ToastHost';

interface SorvModalProps extends PropsWithChildren {
  visible: boolean;
  /** Names one that shows no title. */
  label?: string;
  animationType?: 'none' | 'slide' | 'fade';
  /** Lets the screen behind show through. */
  transparent?: boolean;
  /** Draws under the system's bars as well; the content then keeps clear of them itself. */
  statusBarTranslucent?: boolean;
  /** The back button was pressed; the owner hides the modal. */
  onRequestClose?: () => void;
}

/** A window over the whole screen, which shows toasts above its content. */
export function SorvModal({
  transparent = false,
  statusBarTranslucent = false,
  children,
  ...settings
}: SorvModalProps) {
  const insets = useSafeAreaInsets();
  const { bg } = useTheme().color;
  return (
    <ModalLayer
      {...settings}
      style={[
        !transparent && { backgroundColor: bg.primary },
        !statusBarTranslucent && { paddingTop: insets.top, paddingBottom: insets.bottom },
      ]}
    >
      {/* It lies beside the screens, outside the room that they leave the keyboard. */}
      <AboveKeyboard>{children}</AboveKeyboard>
      <ToastHost />
    </ModalLayer>
  );
}
