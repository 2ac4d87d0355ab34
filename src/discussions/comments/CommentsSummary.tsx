/*
 * Shows the count of comments and the average rating in one row, or nothing when a course has
 * neither. Whether the page gives its own ratingText decides both the words and how a rating of 0
 * is taken.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '#/texts/t';
import { StarPicture } from '#/widgets/pictures/StarPicture';

interface CommentsSummaryProps {
  total: number;
  /** The course's average rating. */
  productRate?: number;
  /** How many gave one. */
  ratingTotal?: number;
  /** The page's own words beside the rating, which then shows at 0, too. */
  ratingText?: string;
  style?: StyleProp<ViewStyle>;
}

/** How many comments and which rating a course has, as far as it has any. */
export function CommentsSummary({
  total,
  productRate,
  ratingTotal,
  ratingText,
  style,
}: CommentsSummaryProps) {
  const styles = useStyledTheme(createCommentsSummaryStyles);
  // With no comments and a rating of 0, the row is left out, but with a ratingText it shows the 0.
  // The result must be a boolean: a bare 0 before && would be drawn as text outside a text
  // element, which React Native refuses.
  const isRated = ratingText ? productRate !== undefined : !!productRate;
  if (!total && !isRated) return null;

  // The divider needs both sides. The words fall back from ratingText to the number of ratings and
  // then to a general phrase, which also serves a ratingTotal of 0.
  return (
    <View style={[styles.row, style]}>
      {total > 0 && (
        <AppText variant="Body_sm" color="secondary">
          {t('product.commentsCount', { n: total })}
        </AppText>
      )}
      {total > 0 && isRated && <View style={styles.divider} />}
      {isRated && (
        <View style={styles.rating}>
          <StarPicture />
          <AppText variant="Title_md_medium">{productRate}</AppText>
          <AppText variant="Body_sm" color="secondary">
            {ratingText ??
              (ratingTotal
                ? t('product.ratingStudentCount', { n: ratingTotal })
                : t('product.averageRateOfUsers'))}
          </AppText>
        </View>
      )}
    </View>
  );
}

const createCommentsSummaryStyles = ({ border, color, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_12 },
    divider: { width: border.border_size_1, height: 16, backgroundColor: color.border.default },
    rating: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_4 },
  });
