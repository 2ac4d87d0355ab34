import { AppBadge, AppText, ProgressBar, type Theme, useStyledTheme } from 'design-system';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useAppConfig } from '#/core/appConfig/useAppConfig';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';
import { ProductImage } from '#/widgets/ProductImage';
import { FavoriteButton } from '../favorites/FavoriteButton';
import { CardFooter } from './CardFooter';
import { CourseFact } from './CourseFact';
import { getReductionBadge, isStarted } from './cardOffer';
import {
  getCardTitle,
  getInstructorName,
  getLength,
  getProgress,
  hasCertificate,
  isPublished,
} from './courseFacts';
import { SubscriptionFooter } from './SubscriptionFooter';
import { useProductCardGrid } from './useProductCardGrid';

export const PRODUCT_CARD_GRID_WIDTH = 180;
export const PRODUCT_CARD_GRID_HEIGHT = 268;
const HEIGHT_WITH_SUBSCRIPTION = 282;

interface ProductCardGridProps {
  course: ProductCard;
  /** Opens the course's page on top of the one that is open already. */
  openInNewScreen?: boolean;
  /** Tells that a subscription opens the course, in place of what to do with it. */
  renderSubscriptionFooter?: boolean;
}

/** A course in a strip or a grid. Its rows keep their height when empty, so that cards line up. */
export const ProductCardGrid = memo(function ProductCardGrid({
  course,
  openInNewScreen = true,
  renderSubscriptionFooter = false,
}: ProductCardGridProps) {
  const styles = useStyledTheme(createProductGridStyles);
  const { freeMode } = useAppConfig();
  const { isSubscriptionActive, openCourse, startLearning } = useProductCardGrid(
    course,
    openInNewScreen,
  );
  const badge = getReductionBadge(course, isSubscriptionActive);
  const instructor = getInstructorName(course);
  const length = getLength(course);

  return (
    <Pressable
      onPress={openCourse}
      style={[styles.container, renderSubscriptionFooter && styles.withSubscription]}
    >
      <View>
        <ProductImage uri={getProductPngImage(course)} aspectRatio={16 / 9} style={styles.image} />
        {badge && <AppBadge label={badge} color="danger" size="xsm" style={styles.badge} />}
        <FavoriteButton
          key={course.id}
          productId={course.id}
          defaultState={course.is_favorite}
          isOnPicture
        />
      </View>
      <AppText variant="Title_xsm" numberOfLines={2} style={styles.title}>
        {getCardTitle(course)}
      </AppText>
      <View style={styles.certificate}>
        {hasCertificate(course) && (
          <AppBadge
            label={t('course.certificate')}
            color="brand"
            variant="light"
            iconRight="Medal"
            appearance="rounded"
            size="xsm"
          />
        )}
      </View>
      <CourseFact icon="Userboard" text={instructor} />
      {isPublished(course) && (
        <CourseFact
          icon={length ? 'CircleClock1' : 'Loadingcircle4'}
          text={length || (instructor ? '' : t('course.inRecord'))}
        />
      )}
      <View style={styles.bottom}>
        {isStarted(course) ? (
          <ProgressBar progress={getProgress(course)} style={styles.progress} />
        ) : (
          <View style={styles.divider} />
        )}
        {!freeMode && !renderSubscriptionFooter && (
          <CardFooter
            course={course}
            isSubscriptionActive={isSubscriptionActive}
            onStart={startLearning}
          />
        )}
        {!freeMode && renderSubscriptionFooter && isPublished(course) && (
          <SubscriptionFooter price={course.price} />
        )}
      </View>
    </Pressable>
  );
});

const createProductGridStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    container: {
      width: PRODUCT_CARD_GRID_WIDTH,
      height: PRODUCT_CARD_GRID_HEIGHT,
      marginHorizontal: spacing.sds_8,
      padding: spacing.sds_8,
      gap: spacing.sds_4,
      borderWidth: border.border_size_1,
      borderColor: color.border.card,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.primary,
    },
    withSubscription: { height: HEIGHT_WITH_SUBSCRIPTION },
    image: { borderRadius: radius.rounded4 },
    badge: { position: 'absolute', top: spacing.sds_4, left: spacing.sds_4 },
    title: { height: 40 },
    certificate: { minHeight: 20, alignItems: 'flex-end' },
    bottom: { marginTop: 'auto' },
    progress: { marginTop: spacing.sds_2 },
    divider: {
      height: border.border_size_1,
      marginVertical: spacing.sds_2,
      backgroundColor: color.border.card,
    },
  });
