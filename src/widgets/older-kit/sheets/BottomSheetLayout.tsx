/*
 * Wraps any content in the design system's `SheetModal` and gives it the older kit's look. It
 * keeps no state: the owner sets `visible` and hears through `onDropBackPress` that the sheet
 * wants to go, so the owner has to change `visible` itself. Toasts go in as the modal's overlay,
 * with a config meant for sheets. The styles come from a factory run on the current theme, and the
 * caller's own container style is laid over them.
 */
import { SheetModal } from 'design-system/foundation';
import type { PropsWithChildren } from 'react';
import { type ScrollViewProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ToastHost } from '../../toasts/ToastHost';
import { toastConfigForBottomSheet } from '../../toasts/toastConfig';
import type { AppTheme } from '../theme/appTheme';
import { useStyledTheme } from '../theme/useTheme';

interface BottomSheetLayoutProps
  extends PropsWithChildren,
    Pick<ScrollViewProps, 'keyboardShouldPersistTaps'> {
  visible: boolean;
  /** Names a sheet that shows no title. */
  label?: string;
  /** Asks the owner to hide the sheet, and tells once more when it has gone. */
  onDropBackPress?: () => void;
  snapPoint?: number | string;
  /** Leaves more room under the content of a sheet with a style of its own. */
  hasInput?: boolean;
  /**
   * Comes after the kit's container style, so its values win. Giving one also changes which
   * padding goes under the content.
   */
  customContainerStyle?: StyleProp<ViewStyle>;
}

/** The bottom sheet of the older screens. */
export function BottomSheetLayout({
  visible,
  label,
  onDropBackPress,
  children,
  snapPoint,
  hasInput = false,
  keyboardShouldPersistTaps = 'never',
  customContainerStyle,
}: BottomSheetLayoutProps) {
  const styles = useStyledTheme(createBottomSheetLayoutStyles);
  // Used only together with `customContainerStyle`: 40 points with an input, 24 without. A sheet
  // with no style of its own gets 25, whatever `hasInput` says.
  const ownSpace = hasInput ? styles.inputContent : styles.content;

  return (
    <SheetModal
      visible={visible}
      label={label}
      onLeave={onDropBackPress}
      snapPoint={snapPoint}
      style={[styles.container, customContainerStyle]}
      handleIndicatorStyle={styles.indicator}
      overlay={<ToastHost config={toastConfigForBottomSheet} />}
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      contentContainerStyle={customContainerStyle ? ownSpace : styles.scrolled}
    >
      {children}
    </SheetModal>
  );
}

/**
 * The order within `container` counts: `elevation` and `shadowColor` follow the spread and so
 * replace the 1 and the zinc of `shadow_sm2`, while its offset, opacity and radius stay.
 */
const createBottomSheetLayoutStyles = ({ color, palette, shadow, spacing }: AppTheme) =>
  StyleSheet.create({
    container: {
      zIndex: 100,
      paddingTop: spacing.sizeSpacing2,
      paddingHorizontal: spacing.sizeSpacing6,
      paddingBottom: spacing.sizeSpacing24,
      borderTopLeftRadius: 25,
      borderTopRightRadius: 25,
      backgroundColor: color.background,
      ...shadow.shadow_sm2,
      elevation: 15,
      shadowColor: palette.black,
    },
    indicator: { height: 0 },
    scrolled: { paddingBottom: 25 },
    content: { paddingBottom: spacing.sizeSpacing6 },
    inputContent: { paddingBottom: spacing.sizeSpacing10 },
  });
