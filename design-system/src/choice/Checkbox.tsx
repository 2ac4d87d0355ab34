/*
 * Draws a box with a tick or a dash beside its label, and reports what a press asks for. It holds
 * no state: the owner gets the wanted value through onValueChange and must pass it back as checked
 * before the box changes.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import Icon from '../icon/Icon';
import { type Theme, useStyledTheme } from '../theme/theme';
import { ChoiceLabel, type ChoiceProps } from './ChoiceLabel';

/**
 * The marks are smaller than the box by more than its border. The small box of 16 has 16 - 2 = 14
 * inside, so a tick of 10 keeps 2 on each side.
 */
const SIZES = {
  small: { box: 16, tick: 10, dash: 8, label: 'Body_xsm' },
  medium: { box: 20, tick: 12, dash: 10, label: 'Body_sm' },
  large: { box: 24, tick: 16, dash: 12, label: 'Body_md' },
} as const;

export interface CheckboxProps extends ChoiceProps {
  size?: keyof typeof SIZES;
  checked?: boolean;
  /** Shows a dash, ticked or not. */
  indeterminate?: boolean;
  onValueChange?: (checked: boolean) => void;
}

export function Checkbox({
  size = 'medium',
  checked = false,
  indeterminate = false,
  disabled = false,
  label,
  accessibilityLabel = label,
  onValueChange,
  style,
}: CheckboxProps) {
  const measures = SIZES[size];
  // A dash fills the box as a tick does, so both count as marked for the colours.
  const isMarked = checked || indeterminate;
  const styles = useStyledTheme((theme) => createStyles(theme, measures.box, isMarked, disabled));

  // The dash wins over the tick in what is drawn and in what is announced, yet a press goes by
  // checked alone. A dash over an unticked box reports true, and one over a ticked box reports
  // false. The owner has to clear indeterminate itself.
  return (
    <Pressable
      testID="checkbox-button"
      role="checkbox"
      aria-label={accessibilityLabel}
      aria-checked={indeterminate ? 'mixed' : checked}
      disabled={disabled}
      hitSlop={8}
      onPress={() => onValueChange?.(!checked)}
      style={[styles.row, style]}
    >
      <View style={styles.box}>
        {isMarked && (
          <Icon
            name={indeterminate ? 'Minus4' : 'Checkmark'}
            size={indeterminate ? measures.dash : measures.tick}
            color={disabled ? 'disable' : 'alwaysWhite'}
            allowFontScaling={false}
          />
        )}
      </View>
      <ChoiceLabel label={label} variant={measures.label} disabled={disabled} />
    </Pressable>
  );
}

function createStyles(
  { color: { bg, border }, spacing, radius }: Theme,
  boxSize: number,
  isMarked: boolean,
  disabled: boolean,
) {
  // The disabled state overrides these two in different places: the border at its use below, the
  // fill here. A disabled box without a mark stays white and shows its state by the border.
  const enabledBorder = isMarked ? border.brand : border.default;
  const markedFill = disabled ? bg.disable : bg.brand;

  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sds_8 },
    box: {
      width: boxSize,
      height: boxSize,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: isMarked ? markedFill : bg.alwaysWhite,
      borderWidth: 1,
      borderColor: disabled ? border.disable : enabledBorder,
      borderRadius: radius.rounded6,
    },
  });
}
