/*
 * Shows a dark disc at the tapped side with arrows and the seconds skipped. The direction does
 * double duty: it names the edge the disc hangs over and the arrow icon. The message sits in the
 * strip of the disc that stays in view, and the whole fades in and out by itself.
 */
import { AppText } from 'design-system';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { t } from '#/texts/t';
import { Icon } from '#/widgets/older-kit/Icon';
import type { TapSide } from '../playback/useTapSeek';

interface TapAnimationProps {
  direction: TapSide;
  /** Steps of ten seconds. */
  tapsCount: number;
}

/**
 * These serve only as React keys; the icons are all the same.
 */
const ARROWS = ['first', 'second', 'third'];

/** Tells how far the taps skip, on a disc that reaches in from the tapped side. */
export const TapAnimation = ({ direction, tapsCount }: TapAnimationProps) => (
  <Animated.View style={[styles.disc, flicker, { [direction]: -HIDDEN_WIDTH }]}>
    <View style={[styles.message, direction === 'right' ? { left: 0 } : { right: 0 }]}>
      <View style={styles.arrows}>
        {ARROWS.map((arrow) => (
          <Icon key={arrow} name={`arrow-${direction}`} color="white" />
        ))}
      </View>
      <AppText variant="Title_sm" color="alwaysWhite" allowFontScaling={false}>
        {t('player.nSeconds', { n: tapsCount * 10 })}
      </AppText>
    </View>
  </Animated.View>
);

/**
 * Opacity peaks after about 150 ms, 11% of 1350. "forwards" holds the final 0; without it the disc
 * would come back fully opaque.
 */
const flicker = {
  animationName: {
    '0%': { opacity: 0 },
    '11%': { opacity: 0.6 },
    '41%': { opacity: 0.3 },
    '70%': { opacity: 0.5 },
    '100%': { opacity: 0 },
  },
  animationDuration: 1350,
  animationFillMode: 'forwards',
} as const;

const WIDTH = 500;
/**
 * Of the 500 this much lies beyond the edge, which leaves a strip of 100, also the width of the
 * message.
 */
const HIDDEN_WIDTH = 400;

/**
 * The disc lets touches through, so further taps still reach the tap catcher below.
 */
const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: WIDTH,
    borderRadius: WIDTH,
    backgroundColor: 'black',
    pointerEvents: 'none',
  },
  message: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: WIDTH - HIDDEN_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrows: { flexDirection: 'row' },
});
