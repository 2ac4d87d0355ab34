/*
 * Lays out the inside of a snack as a row: the close and action buttons first, then the message
 * with its icon, over a thin line that shrinks as `countdown` falls. The colours come from
 * `createSnackbarStyles` for the chosen variant, and the words also go to `useReadOut`. The
 * component sets no timer itself: the caller drives `countdown`, and presses are handed on to
 * `onClose` and `onButtonPress`.
 */
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useReadOut } from '../alert/useReadOut';
import { AppButton } from '../button/AppButton';
import Icon from '../icon/Icon';
import { CloseButton } from '../icon-button/CloseButton';
import { AppText } from '../text/AppText';
import { ThemeProvider, useStyledTheme, useTheme } from '../theme/theme';
import { BUTTON_VARIANTS, createSnackbarStyles } from './createSnackbarStyles';
import type { SnackContent } from './snackService';

/**
 * `as const` keeps the values as literals rather than plain strings, so that they still pass as
 * theme names.
 */
const OPPOSITE = { light: 'dark', dark: 'light' } as const;

interface SnackbarContentProps extends SnackContent {
  /** The share of the time that is left: 1 full, 0 empty. */
  countdown: SharedValue<number>;
  onClose: () => void;
}

export function SnackbarContent({
  text,
  textProps,
  icon,
  variant = 'info',
  hideCloseIcon = true,
  buttonLabel,
  onButtonPress,
  actionButtonLeftIcon,
  actionButtonRightIcon,
  style,
  countdown,
  onClose,
}: SnackbarContentProps) {
  const styles = useStyledTheme((theme) => createSnackbarStyles(theme, variant));
  const { name: themeName } = useTheme();
  // `filter(Boolean)` drops a missing part, so no blank line is read: 'removed' with 'undo' gives
  // two lines, 'removed' alone stays one.
  const readOut = useReadOut([text, buttonLabel].filter(Boolean).join('\n'), 'status');
  // Reading the shared value inside the animated style moves the line without a re-render. At 0.25
  // a quarter of it is left.
  const runDown = useAnimatedStyle(() => ({ transform: [{ scaleX: countdown.get() }] }));

  return (
    <View {...readOut} style={[styles.box, style]}>
      <View style={styles.buttons}>
        {hideCloseIcon && (
          <CloseButton size={24} color={styles.icon.color} hitSlop={20} onPress={onClose} />
        )}
        {buttonLabel && onButtonPress && (
          // The default look is dark by day and light by night.
          <ThemeProvider theme={variant === 'default' ? OPPOSITE[themeName] : themeName}>
            <AppButton
              title={buttonLabel}
              appearance="text"
              size="md"
              variant={BUTTON_VARIANTS[variant]}
              iconLeft={actionButtonRightIcon}
              iconRight={actionButtonLeftIcon}
              onPress={onButtonPress}
              style={styles.action}
            />
          </ThemeProvider>
        )}
      </View>
      <View style={styles.message}>
        <AppText {...textProps} style={[styles.text, textProps?.style]}>
          {text}
        </AppText>
        {icon && <Icon name={icon} size={24} color={styles.icon.color} />}
      </View>
      <Animated.View style={[styles.countdown, runDown]} />
    </View>
  );
}
