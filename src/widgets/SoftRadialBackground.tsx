import { useTheme } from 'design-system';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';

const GLOW = [
  ['0%', '#00FFF1'],
  ['16.6%', '#00C8E7'],
  ['33.3%', '#009EE0'],
  ['50%', '#0093DE'],
  ['66.6%', '#0081DB'],
  ['83.3%', '#0070D9'],
  ['100%', '#006AD8'],
] as const;

interface SoftRadialBackgroundProps {
  /** From its middle outwards. */
  glow?: readonly (readonly [offset: string, color: string])[];
  opacity?: number;
  /** Of the glow's middle, from the left and from the top. */
  centre?: string;
  r?: string;
}

/** Fills its parent with the page's colour and a glow on it, which is a faint one by itself. */
export function SoftRadialBackground({
  glow = GLOW,
  opacity = 0.07,
  centre = '50%',
  r = '70%',
}: SoftRadialBackgroundProps) {
  const { bg } = useTheme().color;
  // A reference to the gradient can't hold a colon.
  const id = `softRadialGlow_${useId().replaceAll(':', '_')}`;
  return (
    <View style={[styles.layer, { backgroundColor: bg.primary }]}>
      <Svg width="100%" height="100%" aria-hidden>
        <Defs>
          <RadialGradient id={id} cx={centre} cy={centre} r={r}>
            {glow.map(([offset, color]) => (
              <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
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
