/*
 * Stacks a campaign's sign, its offer and the countdown on a gradient. The two lights are
 * positioned absolutely, so they take no room in the column, and they come first in order to lie
 * beneath the rest. The campaign's header gives the colours, the sign and the texts; the shape is
 * the same for all.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { type LineDrawingName, lineDrawings } from '#/assets/lineDrawings';
import { starPath } from '#/assets/starPath';
import { FestivalCountdown } from './FestivalCountdown';
import type { TimeHolderColors } from './TimeHolder';

interface FestivalBandProps {
  /**
   * The gradient runs from the first to the second. The second also draws the sign, so it has to
   * stand out against the almost white star.
   */
  colors: readonly [string, string];
  sign: LineDrawingName;
  remainingTime: number;
  timeColors: TimeHolderColors;
  /** What it offers. */
  children: ReactNode;
}

/**
 * Centred on 70 70 in a drawing of 140, its points reach from 8 to 132. The sign is moved by 34
 * and enlarged three times, so its point 12 12 lands on that same centre: 34 + 3 × 12 = 70.
 */
const STAR = starPath(70, 70, 62);

/** The head of a campaign: its sign on a star, in a light of its own, what it offers and until when. */
export const FestivalBand = ({
  colors,
  sign,
  remainingTime,
  timeColors,
  children,
}: FestivalBandProps) => (
  <LinearGradient
    colors={colors}
    locations={[0.05, 1]}
    start={{ x: 0, y: 0.25 }}
    end={{ x: 0.5, y: 1 }}
    style={styles.band}
  >
    <Svg width={180} height={180} style={styles.leftLight} aria-hidden>
      <Circle cx={30} cy={20} r={130} fill="#FFFFFF" fillOpacity={0.08} />
      <Circle cx={10} cy={0} r={80} fill="#FFFFFF" fillOpacity={0.08} />
    </Svg>
    <Svg width={180} height={180} style={styles.rightLight} aria-hidden>
      <Circle cx={160} cy={10} r={110} fill="#FFFFFF" fillOpacity={0.08} />
    </Svg>
    <Svg width={140} height={140} aria-hidden>
      <Path d={STAR} fill="#FFFFFF" fillOpacity={0.95} />
      <G transform="translate(34 34) scale(3)">
        <Path
          d={lineDrawings[sign]}
          fill="none"
          stroke={colors[1]}
          strokeWidth={1.6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
    <View style={styles.texts}>{children}</View>
    <FestivalCountdown remainingTime={remainingTime} colors={timeColors} />
  </LinearGradient>
);

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    padding: 16,
    overflow: 'hidden',
  },
  leftLight: { position: 'absolute', top: 0, left: 0 },
  rightLight: { position: 'absolute', top: 0, right: 0 },
  texts: { marginVertical: 8 },
});
