/*
 * Draws a track with a sliding thumb and a label, and asks the owner for the opposite value on a
 * press. Two states run side by side: value, which the owner holds and which decides the colours
 * and what is announced, and isThumbOn, which places the thumb. A press moves the thumb first and
 * then reports, and an effect brings the thumb back in line whenever value changes.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { type Theme, useStyledTheme } from '../theme/theme';
import { ChoiceLabel, type ChoiceProps } from './ChoiceLabel';

const SIZES = {
  small: { width: 32, height: 16, thumb: 12, label: 'Body_sm' },
  medium: { width: 40, height: 20, thumb: 16, label: 'Body_md' },
  large: { width: 48, height: 24, thumb: 20, label: 'Body_lg' },
} as const;

/** Between the thumb at rest and the end of the track. */
const THUMB_MARGIN = 3;

type SwitchSize = keyof typeof SIZES;

export interface SwitchProps extends ChoiceProps {
  size?: SwitchSize;
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  direction?: 'ltr' | 'rtl';
}

export function Switch({
  size = 'medium',
  value = false,
  disabled = false,
  label,
  accessibilityLabel = label,
  onValueChange,
  direction = 'ltr',
  style,
}: SwitchProps) {
  // The thumb follows the finger at once; the colours wait for the owner.
  const [isThumbOn, setIsThumbOn] = useState(value);
  // This moves the thumb when the owner changes the value without a press.
  useEffect(() => setIsThumbOn(value), [value]);

  const isRtl = direction === 'rtl';
  const styles = useStyledTheme((theme) =>
    createStyles(theme, { size, value, disabled, isRtl, isThumbOn }),
  );

  // Both lines go by value and not by the thumb, so a second press before the owner has answered
  // asks for the same value again.
  const toggle = () => {
    setIsThumbOn(!value);
    onValueChange?.(!value);
  };

  // Without onValueChange the switch takes no presses but keeps its enabled colours, since the
  // styles look at disabled alone.
  return (
    <Pressable
      testID="switch-button"
      role="switch"
      aria-label={accessibilityLabel}
      aria-checked={value}
      disabled={disabled || !onValueChange}
      hitSlop={8}
      onPress={toggle}
      style={[styles.row, style]}
    >
      <View style={styles.track}>
        <Animated.View style={[styles.thumb, sliding]} />
      </View>
      <ChoiceLabel label={label} variant={SIZES[size].label} disabled={disabled} />
    </Pressable>
  );
}

/**
 * Just the place of the thumb glides, over 200 ms; the colours of track and thumb change at once.
 */
const sliding = { transitionProperty: 'transform', transitionDuration: 200 } as const;

interface SwitchState {
  size: SwitchSize;
  value: boolean;
  disabled: boolean;
  isRtl: boolean;
  isThumbOn: boolean;
}

function createStyles(
  { color: { bg }, spacing }: Theme,
  { size, value, disabled, isRtl, isThumbOn }: SwitchState,
) {
  const { width, height, thumb } = SIZES[size];
  // The way from one end of the track to the other, with the margin kept at both: a medium switch
  // has 40 - 16 - 2 * 3 = 18. Changing a width or a thumb in SIZES needs no change here.
  const travel = width - thumb - 2 * THUMB_MARGIN;
  const track = disabled
    ? { on: bg.brandLight, off: bg.tertiary }
    : { on: bg.brand, off: bg.brandLight };

  // In rtl the row is reversed and the thumb rests at the opposite end of the track, so it has to
  // travel by the negative distance: -18 in a medium switch. The sign and alignItems must change
  // together, or the thumb would leave the track.
  return StyleSheet.create({
    row: {
      flexDirection: isRtl ? 'row-reverse' : 'row',
      alignItems: 'center',
      gap: spacing.sds_8,
    },
    track: {
      width,
      height,
      alignItems: isRtl ? 'flex-end' : 'flex-start',
      justifyContent: 'center',
      paddingHorizontal: THUMB_MARGIN,
      backgroundColor: value ? track.on : track.off,
      borderRadius: height / 2,
    },
    thumb: {
      width: thumb,
      height: thumb,
      backgroundColor: disabled && !value ? bg.secondary : bg.alwaysWhite,
      borderRadius: thumb / 2,
      transform: [{ translateX: isThumbOn ? (isRtl ? -travel : travel) : 0 }],
    },
  });
}
