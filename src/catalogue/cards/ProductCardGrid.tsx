/*
 * Draws a course as a fixed-height card that is one link to the course's page. The card passed in
 * goes through useOwnCard first, and the facts, the badge, the footer and the link are worked out
 * from that result. useProductCardGrid supplies the link target, the press handlers and the
 * subscription state, which decides the badge and is handed on to CardFooter. At the bottom stands
 * a progress bar or a divider, then at most one of two footers, and neither in free mode.
 */
import { AppBadge, AppText, ProgressBar, type Theme, useStyledTheme } from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppConfig } from '#/core/appConfig/useAppConfig';
import { useOwnCard } from '#/core/product/boughtCourses';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';
import { Link } from '#/widgets/links/Link';
import { CardFooter } from './CardFooter';
import { CertificateBadge } from './CertificateBadge';
import { CourseFact } from './CourseFact';
import { CoursePicture } from './CoursePicture';
import { CARD_PICTURE_HEIGHT, createCardFrame, getCardHeight } from './cardFrame';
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

interface ProductCardGridProps {
  /**
   * memo compares props shallowly, so a list that builds a new course object on each render makes
   * the card render again.
   */
  course: ProductCard;
  /** Opens the course's page on top of the one that is open already. */
  openInNewScreen?: boolean;
  /** Tells that a subscription opens the course, in place of what to do with it. */
  renderSubscriptionFooter?: boolean;
}

/** A course in a strip or a grid. Its rows keep their height when empty, so that cards line up. */
export const ProductCardGrid = memo(function ProductCardGrid({
  course: card,
  openInNewScreen = true,
  renderSubscriptionFooter = false,
}: ProductCardGridProps) {
  const styles = useStyledTheme(createProductGridStyles);
  const course = useOwnCard(card);
  const { freeMode } = useAppConfig();
  const { isSubscriptionActive, page, openCourse, startLearning } = useProductCardGrid(
    course,
    openInNewScreen,
  );
  const title = getCardTitle(course);
  // Null for a bought course, an active subscription or a course that is not paid, and then
  // nothing is drawn over the picture.
  const badge = getReductionBadge(course, isSubscriptionActive);
  const instructor = getInstructorName(course);
  // An empty length changes the last fact of a published course: its icon becomes Loadingcircle4,
  // and its text is course.inRecord only when the instructor is empty too. With an instructor the
  // text stays empty.
  const length = getLength(course);

  // The subscription height takes effect because it follows the container in the style array,
  // where later entries win. An unpublished course with renderSubscriptionFooter gets neither
  // footer.
  return (
    <Link
      to={page}
      onPress={openCourse}
      style={[styles.container, renderSubscriptionFooter && styles.withSubscription]}
    >
      <CoursePicture course={course} style={styles.image}>
        {badge && <AppBadge label={badge} color="danger" size="xsm" style={styles.badge} />}
      </CoursePicture>
      <AppText variant="Title_xsm" numberOfLines={2} style={styles.title}>
        {title}
      </AppText>
      <View style={styles.certificate}>{hasCertificate(course) && <CertificateBadge />}</View>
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
    </Link>
  );
});

const createProductGridStyles = (theme: Theme) => {
  const { border, color, growWithText, radius, spacing } = theme;
  // The title has the same height whether it fills one line or two. The automatic margin of the
  // bottom block takes up the height left over, so the footers of neighbouring cards end at the
  // same edge.
  return StyleSheet.create({
    container: { ...createCardFrame(theme), padding: spacing.sds_8, gap: spacing.sds_4 },
    withSubscription: { height: getCardHeight(theme, true) },
    image: { height: CARD_PICTURE_HEIGHT, borderRadius: radius.rounded4 },
    badge: { position: 'absolute', top: spacing.sds_4, left: spacing.sds_4 },
    title: { height: growWithText(40) },
    certificate: { minHeight: 20 },
    bottom: { marginTop: 'auto' },
    progress: { marginTop: spacing.sds_2 },
    divider: {
      height: border.border_size_1,
      marginVertical: spacing.sds_2,
      backgroundColor: color.border.card,
    },
  });
};
