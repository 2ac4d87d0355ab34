/*
 * Draws a titled box whose body slides open and shut when the header is pressed. The content is
 * laid out even while the box is shut, and its measured height is kept in state. The open flag
 * then picks that height or 0 for the clipped body, while the same flag turns the arrow, and both
 * transitions take 300 ms. The flag comes from `useOwnState`, which is given the owner's value,
 * the default and the change callback.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import Icon, { type IconName } from '../icon/Icon';
import { AppText } from '../text/AppText';
import { type Theme, useStyledTheme } from '../theme/theme';
import { useOwnState } from '../useOwnState';

interface BaseAccordionProps {
  title?: string;
  children?: ReactNode;
  isOpen?: boolean;
  defaultOpen?: boolean;
  onChange?: (isOpen: boolean) => void;
  rightIcon?: IconName;
  toggleIcon?: IconName;
  size?: keyof typeof sizes;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
}

/**
 * `header`, `arrow` and `icon` are lengths, while `title` names a text variant; `as const` keeps
 * those names as literals, which the `variant` of `AppText` can be checked against.
 */
const sizes = {
  sm: { header: 64, arrow: 16, title: 'Title_md_demibold', icon: 20 },
  lg: { header: 72, arrow: 20, title: 'Title_lg', icon: 24 },
} as const;

export function BaseAccordion({
  title,
  children,
  isOpen,
  defaultOpen = false,
  onChange,
  rightIcon,
  toggleIcon = 'ArrowDown2',
  size = 'sm',
  style,
  headerStyle,
}: BaseAccordionProps) {
  const styles = useStyledTheme(createAccordionStyles);
  const [isShownOpen, setIsOpen] = useOwnState(isOpen, defaultOpen, onChange);
  // Stays 0 until the first layout is reported, so a box that starts open has no body height on
  // its first render. Later layouts update it too: if the children grow from 80 to 120 while open,
  // the body follows to 120.
  const [bodyHeight, setBodyHeight] = useState(0);
  const measures = sizes[size];

  return (
    <View style={[styles.box, isShownOpen && styles.openBox, style]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isShownOpen}
        activeOpacity={0.7}
        onPress={() => setIsOpen(!isShownOpen)}
        style={[styles.header, { height: measures.header }, headerStyle]}
      >
        <Animated.View
          style={[styles.turning, { transform: [{ rotate: isShownOpen ? '180deg' : '0deg' }] }]}
        >
          <Icon name={toggleIcon} size={measures.arrow} color="secondary" />
        </Animated.View>
        <AppText variant={measures.title} numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
        {rightIcon && <Icon name={rightIcon} size={measures.icon} color="secondary" />}
      </TouchableOpacity>
      <Animated.View style={[styles.body, { height: isShownOpen ? bodyHeight : 0 }]}>
        <View
          aria-hidden={!isShownOpen}
          onLayout={({ nativeEvent }) => setBodyHeight(nativeEvent.layout.height)}
          style={styles.content}
        >
          {children}
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * The two moving styles stay outside `StyleSheet.create` because their transition properties
 * belong to Reanimated, not to React Native's style types. `overflow: 'hidden'` on the body is
 * what hides the content at height 0, as the content itself keeps its full size.
 */
const createAccordionStyles = ({ border, color, radius, spacing }: Theme) => ({
  ...StyleSheet.create({
    box: {
      overflow: 'hidden',
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.primary,
    },
    openBox: { backgroundColor: color.canvas.primary },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_20,
      paddingVertical: spacing.sds_16,
    },
    title: { flex: 1 },
    // Out of the flow, so that it is measured at its own height whatever the body's.
    content: {
      position: 'absolute',
      top: 0,
      width: '100%',
      paddingHorizontal: spacing.sds_20,
      paddingTop: spacing.sds_8,
      paddingBottom: spacing.sds_16,
    },
  }),
  turning: { transitionProperty: 'transform', transitionDuration: 300 } as const,
  body: { overflow: 'hidden', transitionProperty: 'height', transitionDuration: 300 } as const,
});
