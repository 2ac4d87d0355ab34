/*
 * Draws a message with a button below it, in the theme's inverse colors. It keeps no state:
 * `loading` comes from the parent, and both disables the button and decides whether a spinner
 * stands before the label or an icon after it.
 */
import {
  AppText,
  Icon,
  type IconName,
  Spinner,
  type Theme,
  useStyledTheme,
  useTheme,
} from 'design-system';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface UndoToastProps {
  message: string;
  actionLabel: string;
  onActionPress?: () => void;
  /** Shows a spinner in place of the icon and takes no presses. */
  loading?: boolean;
  actionIcon?: IconName;
  /**
   * Applied after the box's own style, so it wins where both set a value; `toastConfig` sets the
   * width and top margin this way.
   */
  style?: StyleProp<ViewStyle>;
}

export function UndoToast({
  message,
  actionLabel,
  onActionPress,
  loading = false,
  actionIcon = 'RefreshLeft',
  style,
}: UndoToastProps) {
  const styles = useStyledTheme(createUndoToastStyles);
  // The spinner and the icon take the color itself, while `AppText` takes its name, `onInverse`.
  const color = useTheme().color.text.onInverse;

  return (
    <View style={[styles.box, style]}>
      <AppText variant="Body_sm" color="onInverse">
        {message}
      </AppText>
      <Pressable
        accessibilityRole="button"
        disabled={loading}
        hitSlop={8}
        onPress={onActionPress}
        style={styles.action}
      >
        {loading && <Spinner size={16} color={color} />}
        <AppText variant="Button_sm" color="onInverse">
          {actionLabel}
        </AppText>
        {!loading && <Icon name={actionIcon} size={16} color={color} />}
      </Pressable>
    </View>
  );
}

/**
 * Kept outside the component, so that each render hands `useStyledTheme` the same function.
 */
const createUndoToastStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    box: {
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_12,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.inversePrimary,
    },
    action: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: spacing.sds_6,
    },
  });
