/*
 * Draws one star as two copies of the same outline: the empty star below and, over it, a
 * brand-coloured one clipped to the filled share. A number, if given, is laid over both.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { ClipPath, Defs, Path, Rect } from 'react-native-svg';
import { AppText } from '../text/AppText';
import { palette } from '../theme/palette';
import { useTheme } from '../theme/theme';
import type { RatingMeasures } from './ratingSizes';

/**
 * The outline is drawn in a square of this side, which the SVG scales to `starSize`; the clip is
 * measured in the same units.
 */
const VIEW_BOX = 34;
const OUTLINE =
  'M14.7 5.3Q17 .8 19.3 5.3L21.7 9.9Q22.4 11.4 24 11.6L29.2 12.4Q34.1 13.2 30.6 16.8L26.9 20.5Q25.7 21.6 26 23.2L26.8 28.4Q27.6 33.4 23.1 31.1L18.4 28.7Q17 28 15.6 28.7L10.9 31.1Q6.4 33.4 7.2 28.4L8 23.2Q8.3 21.6 7.1 20.5L3.4 16.8Q-.1 13.2 4.8 12.4L10 11.6Q11.6 11.4 12.3 9.9Z';

interface StarProps {
  /** The filled share of the star, 0 to 1, from its right side. */
  fill: number;
  /** Drawn over the star. */
  number?: number;
  measures: RatingMeasures;
}

export function Star({ fill, number, measures }: StarProps) {
  // Under one name, all stars of a page would share the first one's clip.
  const clipId = useId();
  const { color } = useTheme();
  const { starSize, fontSize, lineHeight } = measures;
  // The clip ends at the right edge of the box: a fill of 0.5 gives a width of 17, from x 17 to
  // 34.
  const fillWidth = VIEW_BOX * fill;

  return (
    <View>
      <Svg width={starSize} height={starSize} viewBox={`0 0 ${VIEW_BOX} ${VIEW_BOX}`}>
        <Path d={OUTLINE} fill={color.bg.tertiary} />
        <Defs>
          <ClipPath id={clipId}>
            <Rect x={VIEW_BOX - fillWidth} width={fillWidth} height={VIEW_BOX} />
          </ClipPath>
        </Defs>
        {fill > 0 && <Path d={OUTLINE} fill={palette.brand_500} clipPath={`url(#${clipId})`} />}
      </Svg>
      {number !== undefined && (
        <View style={styles.numberBox}>
          <AppText
            textAlign="center"
            color="secondary"
            style={[styles.number, { fontSize, lineHeight }]}
          >
            {number}
          </AppText>
        </View>
      )}
    </View>
  );
}

/**
 * The box covers the star and centres the number. The top margin counts in that centring, so the
 * number sits 2 lower, and Android's extra font padding is switched off because it would shift it
 * further.
 */
const styles = StyleSheet.create({
  numberBox: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  number: { marginTop: 4, includeFontPadding: false },
});
