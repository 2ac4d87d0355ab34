/*
 * Draws a row of joined buttons and holds the single tooltip they share. Selection belongs to the
 * owner: a press only calls the item's own handler, and the look changes when a new `selectedId`
 * comes in. On a long press a button measures itself and hands text and place up to the group,
 * which keeps them as state and opens the layer there until that asks to be closed.
 */
import { memo, useState } from 'react';
import { I18nManager, type StyleProp, View, type ViewStyle } from 'react-native';
import { AppText } from '../text/AppText';
import { useStyledTheme } from '../theme/theme';
import { TooltipLayer, type TooltipPosition } from '../tooltip/TooltipLayer';
import { ButtonGroupButton, type ButtonGroupItem, type GroupTooltip } from './ButtonGroupButton';
import {
  type ButtonGroupSize,
  type ButtonGroupVariant,
  createButtonGroupStyles,
} from './createButtonGroupStyles';

export interface ButtonGroupProps {
  /**
   * The ids must be unique, since they serve as React keys and decide which button is selected.
   */
  items: ButtonGroupItem[];
  size?: ButtonGroupSize;
  variant?: ButtonGroupVariant;
  /** The buttons and what they hold run from the right. */
  rtl?: boolean;
  /**
   * With no value, or one that matches no item, no button looks selected.
   */
  selectedId?: string;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  /** Without effect: a tooltip of the group always opens above its button. */
  tooltipPosition?: TooltipPosition;
  testID?: string;
}

export const ButtonGroup = memo(function ButtonGroup({
  items,
  size = 'md',
  variant = 'fill',
  rtl = I18nManager.isRTL,
  selectedId,
  style,
  itemStyle,
  testID,
}: ButtonGroupProps) {
  // One value for the whole group: showing another tooltip replaces the last. The setter keeps its
  // identity between renders, so handing it down doesn't defeat the buttons' memo.
  const [tooltip, setTooltip] = useState<GroupTooltip>();
  const styles = useStyledTheme((theme) => createButtonGroupStyles(theme, size, variant, rtl));

  return (
    <View testID={testID} style={[styles.container, style]}>
      {items.map((item, index) => (
        <ButtonGroupButton
          key={item.id}
          item={item}
          styles={styles}
          customStyle={itemStyle}
          showDivider={index > 0}
          isSelected={item.id === selectedId}
          onShowTooltip={setTooltip}
          testID={testID && `${testID}-${item.id}`}
        />
      ))}
      {tooltip && (
        <TooltipLayer
          visible
          label={tooltip.text}
          anchor={tooltip}
          maxWidth={240}
          onClose={() => setTooltip(undefined)}
        >
          <AppText variant="Body_sm" color="onInverse" numberOfLines={2}>
            {tooltip.text}
          </AppText>
        </TooltipLayer>
      )}
    </View>
  );
});
