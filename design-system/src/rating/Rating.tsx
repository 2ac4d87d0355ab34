/*
 * Shows a score as a row of stars and, given `onValueChange`, lets the user choose one. It holds
 * no score itself: a press reports the star's number, and the stars change once the caller passes
 * a new `value`. `halfFill` or `wholeFill` turns the score into the filled share of a star, which
 * `Star` then draws.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { toPersianDigits } from '../digits';
import { ratingSizes } from './ratingSizes';
import { Star } from './Star';
import { halfFill, wholeFill } from './starFill';

export interface RatingProps {
  starCount?: number;
  size?: keyof typeof ratingSizes;
  /** Half stars, or whole ones that carry their number until they are filled. */
  variant?: 'default' | 'numbered';
  value?: number;
  disabled?: boolean;
  onValueChange?: (value: number) => void;
  style?: StyleProp<ViewStyle>;
}

export function Rating({
  starCount = 5,
  size = 'md',
  variant = 'default',
  value = 0,
  disabled = false,
  onValueChange,
  style,
}: RatingProps) {
  const measures = ratingSizes[size];
  const isNumbered = variant === 'numbered';
  const fillOf = isNumbered ? wholeFill : halfFill;
  // Star 1 stands at the right end.
  const stars = Array.from({ length: starCount }, (_, index) => starCount - index);
  const outOfAll = (score: number) => toPersianDigits(`${score} از ${starCount}`);

  // Without a handler the row is a single image to screen readers, announced with its score. With
  // one it becomes a radio group whose stars are reached one by one.
  return (
    <View
      testID="rating-container"
      accessible={!onValueChange}
      role={onValueChange ? 'radiogroup' : 'img'}
      aria-label={outOfAll(value)}
      style={[styles.row, { gap: measures.gap, opacity: disabled ? 0.5 : 1 }, style]}
    >
      {stars.map((star) => {
        // For a value of 3.5, star 4 gets 0.5 by default, but 0 when numbered, and so shows its
        // number.
        const fill = fillOf(value, star);
        return (
          <Pressable
            key={star}
            testID={`star-${star}`}
            accessible={!!onValueChange}
            role="radio"
            aria-label={outOfAll(star)}
            aria-checked={star === value}
            disabled={disabled || !onValueChange}
            hitSlop={{ top: 4, bottom: 4, left: 2, right: 2 }}
            onPress={() => onValueChange?.(star)}
          >
            <Star fill={fill} number={isNumbered && !fill ? star : undefined} measures={measures} />
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
});
