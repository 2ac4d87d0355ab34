/*
 * Draws a row or column of steps, each with a marker, a label, an optional description and a line
 * to the next step. `stateOf` compares each index with `currentStep`, and that state decides the
 * marker, the colours and what a screen reader hears as the current step. The component holds no
 * state, so progress is made by passing another `currentStep`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '../text/AppText';
import { type Theme, useStyledTheme, useTheme } from '../theme/theme';
import { type CustomMarker, StepMarker, type StepState } from './StepMarker';

interface StepperProps {
  steps: { label: string; description?: string }[];
  /** From 0. */
  currentStep: number;
  variant?: 'horizontal' | 'vertical';
  /** The optional mode takes the markers given below. */
  mode?: 'standard' | 'optional';
  passedIcon?: CustomMarker;
  currentIcon?: CustomMarker;
  notPassedIcon?: CustomMarker;
  activeColor?: string;
  inactiveColor?: string;
  direction?: 'ltr' | 'rtl';
  style?: StyleProp<ViewStyle>;
}

export function Stepper({
  steps,
  currentStep,
  variant = 'horizontal',
  mode = 'standard',
  passedIcon,
  currentIcon,
  notPassedIcon,
  activeColor,
  inactiveColor,
  direction = 'ltr',
  style,
}: StepperProps) {
  const { color } = useTheme();
  const isVertical = variant === 'vertical';
  const styles = useStyledTheme((theme) =>
    createStepperStyles(theme, isVertical, direction === 'rtl'),
  );
  // These defaults come from the theme; a colour given by the caller wins over them.
  const active = activeColor ?? color.bg.brand;
  const inactive = inactiveColor ?? color.icon.tertiary;
  // Keyed by the names of `StepState`, so that a step's state picks its marker directly. A missing
  // one leaves `StepMarker` to draw the standard shape.
  const customMarkers = { passed: passedIcon, current: currentIcon, notPassed: notPassedIcon };

  return (
    <View style={[styles.steps, style]}>
      {steps.map(({ label, description }, index) => {
        const state = stateOf(index, currentStep);
        // The last step has no line, so three steps have two. A line takes the colour of the step
        // it starts from: with `currentStep` 1, the line after step 0 is active and the one after
        // step 1 is not.
        const connector = index < steps.length - 1 && (
          <View
            style={[styles.connector, { backgroundColor: state === 'passed' ? active : inactive }]}
          />
        );

        // The label serves as the key, so labels must differ within one stepper. The vertical line
        // is placed absolutely and takes no room in the row, whereas the horizontal one fills what
        // the label leaves.
        return (
          <View key={label} aria-current={state === 'current' && 'step'} style={styles.step}>
            {isVertical && connector}
            <StepMarker
              state={state}
              color={state === 'notPassed' ? inactive : active}
              custom={mode === 'optional' ? customMarkers[state] : undefined}
            />
            <View style={styles.text}>
              <View style={styles.label}>
                <AppText color={state === 'current' ? active : 'primary'}>{label}</AppText>
                {!isVertical && connector}
              </View>
              {description && (
                <AppText variant="Body_sm" color="secondary" style={styles.description}>
                  {description}
                </AppText>
              )}
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Values outside the list work as well: -1 leaves each step not passed, and `steps.length` makes
 * each one passed.
 */
function stateOf(index: number, currentStep: number): StepState {
  if (index === currentStep) return 'current';
  return index < currentStep ? 'passed' : 'notPassed';
}

function createStepperStyles({ spacing }: Theme, isVertical: boolean, isRightToLeft: boolean) {
  const row = isRightToLeft ? 'row-reverse' : 'row';
  // The line's offsets follow from the 24 marker and its own thickness of 2: (24 - 2) / 2 = 11
  // centres it. Upright, it starts at 24, just under the marker, and reaches the step's lower
  // edge, so a long description lengthens it. Change the marker's size and these numbers must
  // change with it.
  return StyleSheet.create({
    steps: { flexDirection: isVertical ? 'column' : row },
    step: {
      flex: isVertical ? undefined : 1,
      flexDirection: row,
      gap: isVertical ? spacing.sds_10 : spacing.sds_6,
    },
    text: { flex: isVertical ? undefined : 1, flexShrink: 1 },
    label: { flexDirection: row, gap: spacing.sds_4 },
    description: { marginTop: spacing.sds_4 },
    connector: isVertical
      ? {
          position: 'absolute',
          top: 24,
          bottom: 0,
          width: 2,
          [isRightToLeft ? 'right' : 'left']: 11,
        }
      : { flex: 1, height: 2, marginTop: 11 },
  });
}
