/*
 * Renders one bookmarked course as a row: picture with a bookmark button, title, facts, and a
 * footer with an action and a state. Whether the course is bought steers most of it. A bought
 * course shows progress and leads to its lessons; any other shows its production stage or price,
 * and gets an action just when it is published and free. The bookmark button doesn't remove
 * anything itself but hands the course to `onFavoritePress`.
 */
import { AppText, IconButton, ProgressBar, type Theme, useStyledTheme } from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CourseFact } from '#/catalogue/cards/CourseFact';
import { getLength, getProgress, isPublished } from '#/catalogue/cards/courseFacts';
import { getPriceText } from '#/catalogue/cards/sale';
import { TextAction } from '#/catalogue/cards/TextAction';
import { useOpenCourse } from '#/catalogue/cards/useOpenCourse';
import { useOwnCard } from '#/core/product/boughtCourses';
import { getInstructorNames } from '#/core/product/getInstructorNames';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import { getUnpublishedProductFooterLabelKey } from '#/core/product/getUnpublishedProductFooterLabelKey';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';
import { Link } from '#/widgets/links/Link';
import { ProductImage } from '#/widgets/ProductImage';

interface FavoriteListItemProps {
  item: ProductCard;
  /**
   * Puts the bookmark button into its busy state while this course is being removed.
   */
  isDeleting: boolean;
  /**
   * Should keep its identity between renders, or `memo` redraws the row each time; the favorites
   * screen passes a state setter, which does.
   */
  onFavoritePress: (item: ProductCard) => void;
}

/** A course that the user bookmarked, with the way on that suits its state. */
export const FavoriteListItem = memo(function FavoriteListItem({
  item: card,
  isDeleting,
  onFavoritePress,
}: FavoriteListItemProps) {
  const styles = useStyledTheme(createFavoriteListItemStyles);
  const item = useOwnCard(card);
  const { page, openCourse, openLessons } = useOpenCourse(item, Boolean(item.is_buy), true);
  // Zero for a course that isn't bought, which also hides the progress bar.
  const progress = item.is_buy ? getProgress(item) : 0;
  const instructors = getInstructorNames(item);
  const length = getLength(item);
  const action = getAction(item);

  // The `!!` turns an empty text into false, because React Native doesn't accept a bare string
  // outside a text element.
  return (
    <Link to={page} onPress={openCourse} style={styles.row}>
      <View style={styles.picture}>
        <ProductImage uri={getProductPngImage(item)} style={styles.image} />
        <IconButton
          icon="BookmarkFill"
          size="sm"
          customColor="brand"
          inProgress={isDeleting}
          accessibilityLabel={t('profile.removeFavoriteTitle')}
          onPress={() => onFavoritePress(item)}
          style={styles.bookmark}
        />
      </View>
      <View style={styles.texts}>
        <AppText variant="Title_sm" numberOfLines={2} style={styles.title}>
          {item.title}
        </AppText>
        {!!instructors && <CourseFact icon="Userboard" text={instructors} />}
        {!!length && <CourseFact icon="CircleClock1" text={length} />}
        {progress > 0 && <ProgressBar progress={progress} />}
        <View style={styles.footer}>
          {action && <TextAction title={action} onPress={item.is_buy ? openLessons : openCourse} />}
          <State course={item} progress={progress} />
        </View>
      </View>
    </Link>
  );
});

/**
 * Bought with progress 30 gives "continue", bought with 0 gives "start". Not bought, published and
 * with a price of exactly 0 gives the free start; a missing price or an unpublished course gives
 * undefined, and the footer then has no action.
 */
function getAction(course: ProductCard) {
  if (course.is_buy) {
    return t(getProgress(course) > 0 ? 'access.continueLearning' : 'access.startLearning');
  }
  return isPublished(course) && course.price === 0 ? t('product.startLearning') : undefined;
}

/** The progress, the stage of production or the price. */
function State({ course, progress }: { course: ProductCard; progress: number }) {
  const styles = useStyledTheme(createFavoriteListItemStyles);
  const stage = getUnpublishedProductFooterLabelKey(course.status);
  // Being bought goes first, so neither stage nor price shows for such a course. At progress 0 the
  // text is empty, but the element still fills the footer's free width.
  if (course.is_buy) {
    return (
      <AppText
        variant="Body_xxsm"
        color="secondary"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        style={styles.state}
      >
        {progress > 0 && t('common.yourProgress', { n: progress })}
      </AppText>
    );
  }
  // A stage takes the place of the price and is set in the brand colour.
  return (
    <AppText
      variant="Title_xsm"
      color={stage ? 'brand' : 'primary'}
      numberOfLines={1}
      style={styles.state}
    >
      {stage ? t(stage) : getPriceText(course)}
    </AppText>
  );
}

/**
 * The title's height is fixed and scales through `growWithText`, so that titles of one and two
 * lines take the same room and the facts below line up from row to row.
 */
const createFavoriteListItemStyles = ({ growWithText, radius, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row-reverse', gap: spacing.sds_12, paddingVertical: spacing.sds_12 },
    picture: { width: 120 },
    image: { width: 120, height: 90, borderRadius: radius.rounded8 },
    bookmark: {
      position: 'absolute',
      top: spacing.sds_4,
      right: spacing.sds_4,
      backgroundColor: 'rgba(255, 255, 255, 0.5)',
    },
    texts: { flex: 1, gap: spacing.sds_4 },
    title: { height: growWithText(40) },
    footer: { flexDirection: 'row', alignItems: 'center', gap: spacing.sds_4, minHeight: 24 },
    state: { flex: 1 },
  });
