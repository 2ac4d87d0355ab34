import { StyleSheet, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { AppText } from '../AppText';

interface FloatingPlaceholderProps extends Pick<ViewProps, 'aria-hidden'> {
  isFloating: boolean;
  color: string;
  /** Of the field, so that the placeholder interrupts the border that it floats onto. */
  backgroundColor: string;
  /** From the field's right edge, at rest. */
  right: number;
  /** From the field's left edge: clear of what stands there. */
  left: number;
  children?: string;
}

/** A field's placeholder: at rest in its middle, floating on its top border. */
export function FloatingPlaceholder({
  isFloating,
  color,
  backgroundColor,
  right,
  left,
  children,
  ...hiding
}: FloatingPlaceholderProps) {
  if (!children) return null;
  return (
    <Animated.View
      {...hiding}
      testID="placeholder"
      style={[
        styles.box,
        {
          right,
          left,
          transform: [{ translateX: isFloating ? -12 : 0 }, { translateY: isFloating ? -23 : 0 }],
        },
        transition,
      ]}
    >
      <AppText
        variant="Caption01"
        color={color}
        numberOfLines={1}
        style={[styles.text, { backgroundColor }]}
      >
        {children}
      </AppText>
    </Animated.View>
  );
}

const transition = { transitionProperty: 'transform', transitionDuration: 150 } as const;

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    alignItems: 'flex-end',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  text: { paddingHorizontal: 4 },
});
