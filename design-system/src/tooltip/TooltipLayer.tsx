import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { ModalLayer } from '../layer/ModalLayer';
import { useStyledTheme } from '../theme/theme';
import { createTooltipStyles } from './createTooltipStyles';

/** From the bubble to its anchor: the arrow and some air. */
const DISTANCE = 20;

export type TooltipPosition = 'top' | 'bottom' | 'left' | 'right';

interface Size {
  width: number;
  height: number;
}

/** Where a view stands in the window. */
export interface Anchor extends Size {
  x: number;
  y: number;
}

interface TooltipLayerProps {
  visible: boolean;
  /** What a screen reader calls it. */
  label?: string;
  anchor: Anchor;
  /** The side of the anchor at which the bubble stands. */
  position?: TooltipPosition;
  maxWidth: number;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A bubble beside its anchor, over the whole screen; a tap elsewhere closes it. */
export function TooltipLayer({
  visible,
  label,
  anchor,
  position = 'top',
  maxWidth,
  onClose,
  style,
  children,
}: TooltipLayerProps) {
  const [bubble, setBubble] = useState<Size>({ width: 0, height: 0 });
  const styles = useStyledTheme((theme) => createTooltipStyles(theme, maxWidth));
  const arrow = {
    top: styles.arrowTop,
    bottom: styles.arrowBottom,
    left: styles.arrowLeft,
    right: styles.arrowRight,
  }[position];

  return (
    <ModalLayer visible={visible} label={label} animationType="fade" onRequestClose={onClose}>
      <Pressable role="button" aria-label="بستن" onPress={onClose} style={styles.overlay} />
      <View
        onLayout={({ nativeEvent }) => setBubble(nativeEvent.layout)}
        style={[styles.container, placeBeside(anchor, bubble, position), style]}
      >
        {children}
        <View style={[styles.arrow, arrow]} />
      </View>
    </ModalLayer>
  );
}

function placeBeside({ x, y, width, height }: Anchor, bubble: Size, position: TooltipPosition) {
  const centred = { top: y + (height - bubble.height) / 2, left: x + (width - bubble.width) / 2 };
  return {
    top: { ...centred, top: y - bubble.height - DISTANCE },
    bottom: { ...centred, top: y + height + DISTANCE },
    left: { ...centred, left: x - bubble.width - DISTANCE },
    right: { ...centred, left: x + width + DISTANCE },
  }[position];
}
