/*
 * Draws the marker of one step in a 24 by 24 space: a custom element or icon if given, else a
 * filled disc with a check mark for a passed step, else a ring with a dot.
 */
import { isValidElement, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import Icon, { type IconName } from '../icon/Icon';

export type StepState = 'passed' | 'current' | 'notPassed';
export type CustomMarker = ReactElement | IconName;

interface StepMarkerProps {
  state: StepState;
  color: string;
  custom?: CustomMarker;
}

export function StepMarker({ state, color, custom }: StepMarkerProps) {
  // Tested before the plain truth check below, which an element would pass too and then be taken
  // for an icon name.
  if (isValidElement(custom)) return <View style={styles.box}>{custom}</View>;
  if (custom) return <Icon name={custom} size={24} color={color} />;
  if (state === 'passed') {
    return (
      <View style={[styles.box, { backgroundColor: color }]}>
        <Icon name="Checkmark" size={16} color="onBrand" />
      </View>
    );
  }
  // Current and not passed share this shape; the caller's `color` tells them apart.
  return (
    <View style={[styles.box, styles.ring, { borderColor: color }]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  ring: { borderWidth: 2 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
