/*
 * Draws a circle, with a dot in it when selected, beside its label. The selection belongs to the
 * owner, as does letting go of the other radios in a group; the radio itself remembers just
 * whether a pointer is over it. That hover state goes into createStyles together with the props.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type Theme, useStyledTheme } from '../theme/theme';
import { ChoiceLabel, type ChoiceProps } from './ChoiceLabel';

const SIZES = {
  small: { circle: 16, label: 'Body_xsm' },
  medium: { circle: 20, label: 'Body_sm' },
  large: { circle: 24, label: 'Body_md' },
} as const;

export interface RadioProps extends ChoiceProps {
  size?: keyof typeof SIZES;
  selected?: boolean;
  onPress?: () => void;
}

/**
 * A press is passed on even when the radio is already selected, so the owner must bear a repeated
 * choice. Without onPress it leaves the order of the tab key but is still announced as a radio.
 */
export function Radio({
  size = 'medium',
  selected = false,
  disabled = false,
  label,
  accessibilityLabel = label,
  onPress,
  style,
}: RadioProps) {
  // Hovering is reported by pointers, so on a plain touch screen this stays false.
  const [isHovered, setIsHovered] = useState(false);
  const { circle, label: textVariant } = SIZES[size];
  const styles = useStyledTheme((theme) =>
    createStyles(theme, circle, { selected, disabled, isHovered }),
  );

  return (
    <Pressable
      testID="radio-button"
      role="radio"
      aria-label={accessibilityLabel}
      aria-checked={selected}
      disabled={disabled}
      // One that only shows a choice lies in what makes it.
      tabIndex={onPress ? undefined : -1}
      hitSlop={8}
      onPress={onPress}
      onHoverIn={() => setIsHovered(true)}
      onHoverOut={() => setIsHovered(false)}
      style={[styles.row, style]}
    >
      <View style={styles.circle}>{selected && <View style={styles.dot} />}</View>
      <ChoiceLabel label={label} variant={textVariant} disabled={disabled} />
    </Pressable>
  );
}

interface RadioState {
  selected: boolean;
  disabled: boolean;
  isHovered: boolean;
}

function createStyles(
  { color: { bg, border }, spacing, radius }: Theme,
  diameter: number,
  { selected, disabled, isHovered }: RadioState,
) {
  // The border is settled in three steps, the later one winning: hover over rest, selected over
  // hover, and disabled over both at its use below. Hovering therefore changes nothing on a
  // selected radio.
  const restingBorder = isHovered ? border.brandHover : border.default;
  const enabledBorder = selected ? bg.brand : restingBorder;

  // The dot is half as wide as the circle: in a medium one of 20 it is 10, and with a border of 2
  // that leaves a ring of 3 around it. The dot has no colour of its own for the disabled state;
  // the opacity of the whole row dims it along with the label.
  return StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sds_8,
      opacity: disabled ? 0.5 : 1,
    },
    circle: {
      width: diameter,
      height: diameter,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderColor: disabled ? border.disable : enabledBorder,
      borderRadius: radius.full,
    },
    dot: {
      width: diameter / 2,
      height: diameter / 2,
      backgroundColor: bg.brand,
      borderRadius: radius.full,
    },
  });
}
