/*
 * Draws one button of a group, preceded by a divider if asked, and reports where it stands when
 * its tooltip is wanted. The styles come ready-made from the group, so all its buttons share one
 * set. The button keeps no state: the tooltip goes up through `onShowTooltip`, and presses go
 * straight to the item's handler.
 */
import { memo, useRef } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { buttonRole } from '../button/buttonRole';
import Icon, { type IconName } from '../icon/Icon';
import { AppText } from '../text/AppText';
import type { Anchor } from '../tooltip/TooltipLayer';
import type { ButtonGroupStyles } from './createButtonGroupStyles';

export interface ButtonGroupItem {
  id: string;
  /**
   * Also the name a screen reader gets; an icon button without it is named by its tooltip.
   */
  label?: string;
  /** An "icon" button shows `icon` in place of its label. */
  type?: 'icon' | 'text';
  /**
   * Used only with type "icon". An item of that type without an icon falls back to its label.
   */
  icon?: IconName;
  leftIcon?: IconName;
  rightIcon?: IconName;
  /** Shown on a long press. */
  tooltip?: string;
  disabled?: boolean;
  onClick?: () => void;
}

/**
 * The button's place and size in window coordinates, with the text to show there.
 */
export interface GroupTooltip extends Anchor {
  /** The item's id. */
  key: string;
  text: string;
}

interface ButtonGroupButtonProps {
  item: ButtonGroupItem;
  styles: ButtonGroupStyles;
  customStyle?: StyleProp<ViewStyle>;
  showDivider?: boolean;
  isSelected?: boolean;
  onShowTooltip: (tooltip: GroupTooltip) => void;
  testID?: string;
}

export const ButtonGroupButton = memo(function ButtonGroupButton({
  item,
  styles,
  customStyle,
  showDivider = false,
  isSelected = false,
  onShowTooltip,
  testID,
}: ButtonGroupButtonProps) {
  const button = useRef<View>(null);
  const { id: key, label, icon, leftIcon, rightIcon, tooltip: text, disabled = false } = item;
  // The `icon` entry of the styles is never applied as a style; it only carries size and colour to
  // the icons.
  const iconLook = { size: styles.icon.width, color: styles.icon.color };

  // The measures arrive in a callback, so the tooltip opens a little after the long press. An item
  // without a tooltip reports nothing.
  const showTooltip = () => {
    if (!text) return;
    button.current?.measureInWindow((x, y, width, height) =>
      onShowTooltip({ key, x, y, width, height, text }),
    );
  };

  // Divider and button are siblings in the group's row, whose `stretch` gives the divider the full
  // height.
  return (
    <>
      {showDivider && <View style={styles.divider} />}
      <Pressable
        ref={button}
        testID={testID}
        {...buttonRole(isSelected)}
        aria-label={label ?? text}
        disabled={disabled}
        onPress={item.onClick}
        onLongPress={showTooltip}
        style={({ pressed }) => [
          styles.button,
          isSelected && styles.selected,
          disabled && styles.disabled,
          pressed && styles.pressed,
          customStyle,
        ]}
      >
        {leftIcon && <Icon {...iconLook} name={leftIcon} />}
        {item.type === 'icon' && icon ? (
          <Icon {...iconLook} name={icon} />
        ) : (
          <AppText numberOfLines={1} style={styles.label}>
            {label}
          </AppText>
        )}
        {rightIcon && <Icon {...iconLook} name={rightIcon} />}
      </Pressable>
    </>
  );
});
