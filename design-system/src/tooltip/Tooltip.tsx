/*
 * Wraps an anchor that opens a bubble with a title, a description and up to two buttons. A press
 * on the anchor, a close request from the layer and a press on either button all go through
 * `toggle`, which asks for the opposite of the present state. On opening, the anchor is measured
 * in the window, and the layer receives that place to position the bubble.
 */
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { AppButton, type AppButtonProps } from '../button/AppButton';
import Icon, { type IconName } from '../icon/Icon';
import { AppText } from '../text/AppText';
import { useStyledTheme } from '../theme/theme';
import { useOwnState } from '../useOwnState';
import { createTooltipStyles } from './createTooltipStyles';
import { TooltipLayer, type TooltipPosition } from './TooltipLayer';

interface TooltipProps {
  /** The anchor; a press on it opens the bubble. */
  children: ReactNode;
  /**
   * Also goes to the layer as its `label`.
   */
  title?: string;
  description?: string;
  icon?: IconName;
  position?: TooltipPosition;
  visible?: boolean;
  defaultVisible?: boolean;
  onVisibilityChange?: (visible: boolean) => void;
  primaryAction?: AppButtonProps;
  secondaryAction?: AppButtonProps;
  /**
   * Goes both to the styles and to the layer, so the two work with the same width.
   */
  maxWidth?: number;
  style?: StyleProp<ViewStyle>;
}

export function Tooltip({
  children,
  title,
  description,
  icon,
  position = 'top',
  visible,
  defaultVisible = false,
  onVisibilityChange,
  primaryAction,
  secondaryAction,
  maxWidth = 300,
  style,
}: TooltipProps) {
  const styles = useStyledTheme((theme) => createTooltipStyles(theme, maxWidth));
  const [isShown, setIsShown] = useOwnState(visible, defaultVisible, onVisibilityChange);
  const anchor = useRef<View>(null);
  // All zeros until the first measurement has come back.
  const [place, setPlace] = useState({ x: 0, y: 0, width: 0, height: 0 });
  const toggle = () => setIsShown(!isShown);

  // Measures at each opening, since the anchor may have moved while the bubble was closed. It does
  // not follow an anchor that moves while the bubble is open.
  useLayoutEffect(() => {
    if (!isShown) return;
    anchor.current?.measureInWindow((x, y, width, height) => setPlace({ x, y, width, height }));
  }, [isShown]);

  // The caller's props come after the defaults, so they may change size, appearance and variant;
  // `onPress` and `style` come later still and cannot be replaced.
  const action = (variant: 'primary' | 'secondary', button: AppButtonProps) => (
    <AppButton
      size="sm"
      appearance="text"
      variant={variant}
      {...button}
      onPress={() => {
        // The caller's handler runs first, then the bubble closes; if the handler throws, it stays
        // open.
        button.onPress?.();
        toggle();
      }}
      style={styles.actionButton}
    />
  );

  // `collapsable={false}` keeps Android from dropping the plain view, which must exist to be
  // measured. `pointerEvents="none"` leaves every touch to the wrapper, so an anchor that is
  // itself a button opens the bubble instead of reacting on its own.
  return (
    <>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} onPress={toggle}>
        <View ref={anchor} collapsable={false} pointerEvents="none">
          {children}
        </View>
      </TouchableOpacity>
      <TooltipLayer
        visible={isShown}
        label={title}
        anchor={place}
        position={position}
        maxWidth={maxWidth}
        onClose={toggle}
        style={style}
      >
        <View style={styles.header}>
          <AppText variant="Body_sm" color="onInverse" numberOfLines={1}>
            {title}
          </AppText>
          {icon && <Icon name={icon} size={16} color="onInverse" />}
        </View>
        <View style={styles.descriptionContainer}>
          <AppText variant="Body_xsm" color="onInverse">
            {description}
          </AppText>
        </View>
        {(primaryAction || secondaryAction) && (
          <View style={styles.actionsContainer}>
            {secondaryAction && action('primary', secondaryAction)}
            {primaryAction && action('secondary', primaryAction)}
          </View>
        )}
      </TooltipLayer>
    </>
  );
}
