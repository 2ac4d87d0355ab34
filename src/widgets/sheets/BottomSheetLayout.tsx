/*
 * Dresses the design system's `SheetModal` in the theme of `useStyledTheme` and passes most props
 * straight on. What it settles itself is the room under the content, which depends on whether the
 * caller brings a container style. `WithToasts` goes in as the container component, so that a
 * toast host is rendered beside the sheet's content.
 */
import { SheetModal } from 'design-system/foundation';
import type { PropsWithChildren } from 'react';
import { type ScrollViewProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AppTheme } from '../theme/appTheme';
import { useStyledTheme } from '../theme/useTheme';
import { ToastHost } from '../toasts/ToastHost';
import { toastConfigForBottomSheet } from '../toasts/toastConfig';

interface BottomSheetLayoutProps
  extends PropsWithChildren,
    Pick<ScrollViewProps, 'keyboardShouldPersistTaps'> {
  visible: boolean;
  /** Also called once the sheet has gone, by whatever way: it must bear a second call. */
  onDropBackPress?: () => void;
  snapPoint?: number | string;
  /** Leaves more room under the content of a sheet with a style of its own. */
  hasInput?: boolean;
  /**
   * Laid over the base style, so its values win. Its mere presence, even as an empty object, also
   * swaps the padding that follows the safe area for a fixed one.
   */
  customContainerStyle?: StyleProp<ViewStyle>;
}

/** The bottom sheet of the older screens. */
export function BottomSheetLayout({
  visible,
  onDropBackPress,
  children,
  snapPoint,
  hasInput = false,
  keyboardShouldPersistTaps = 'never',
  customContainerStyle,
}: BottomSheetLayoutProps) {
  const styles = useStyledTheme(createBottomSheetLayoutStyles);
  const insets = useSafeAreaInsets();
  // Grows with the device's bottom inset: an inset of 34 gives 59, none gives 25.
  const safeArea = { paddingBottom: insets.bottom + 25 };
  const ownSpace = hasInput ? styles.inputContent : styles.content;

  return (
    <SheetModal
      visible={visible}
      onLeave={onDropBackPress}
      snapPoint={snapPoint}
      style={[styles.container, customContainerStyle]}
      handleIndicatorStyle={styles.indicator}
      containerComponent={WithToasts}
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      contentContainerStyle={customContainerStyle ? ownSpace : safeArea}
    >
      {children}
    </SheetModal>
  );
}

/**
 * Stands at module level to stay the same component on every render: one made inside
 * `BottomSheetLayout` would be a new type each time, and React would mount the content afresh and
 * lose its state.
 */
function WithToasts({ children }: PropsWithChildren) {
  return (
    <>
      {children}
      <ToastHost config={toastConfigForBottomSheet} />
    </>
  );
}

/**
 * `elevation` and `shadowColor` follow the spread of `shadow_sm2`, so they override whatever it
 * sets for them.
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
    content: { paddingBottom: spacing.sizeSpacing6 },
    inputContent: { paddingBottom: spacing.sizeSpacing10 },
  });
