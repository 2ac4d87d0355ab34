import { useTheme } from 'design-system';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';

const OFFSETS = ['0%', '35%', '70%', '100%'];
const COLORS = {
  light: ['#EDE9FE', '#F8F4FF', '#F0F9FF', '#F8FAFC'],
  dark: ['#3A3357', '#2C2A40', '#222C3A', '#202123'],
};

/** Fills its parent with a light that falls in from the upper left corner. */
export function SelectedPlanGlow() {
  const colors = COLORS[useTheme().name];
  // A reference to the gradient can't hold a colon.
  const id = `selectedPlanGlow_${useId().replaceAll(':', '_')}`;
  return (
    <View style={styles.layer}>
      <Svg width="100%" height="100%">
        <Defs>
          <RadialGradient id={id} cx="0%" cy="0%" r="120%">
            {OFFSETS.map((offset, index) => (
              <Stop key={offset} offset={offset} stopColor={colors[index]} />
            ))}
          </RadialGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
