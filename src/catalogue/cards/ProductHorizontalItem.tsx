/*
 * Draws a course as one pressable row, with its picture beside the title and, outside free mode, a
 * line on study or on the offer. canStudy makes the choice: its answer goes to useOpenCourse for
 * the link and also picks StudyLine or OfferLines, so the two agree. OfferLines shows a publishing
 * stage, or the price with a cart button, a reduction and a countdown.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppConfig } from '#/core/appConfig/useAppConfig';
import { useAuth } from '#/core/auth/useAuth';
import { useOwnCard } from '#/core/product/boughtCourses';
import { getProductShowKey } from '#/core/product/getProductShowKey';
import { getUnpublishedProductFooterLabelKey } from '#/core/product/getUnpublishedProductFooterLabelKey';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';
import { Link } from '#/widgets/links/Link';
import { CartButton } from './CartButton';
import { Countdown } from './Countdown';
import { CoursePicture } from './CoursePicture';
import { canStudy, isPaid, isPublished } from './courseFacts';
import { ReductionLine } from './ReductionLine';
import { StudyLine } from './StudyLine';
import { getPriceText, withoutEmptyDiscount } from './sale';
import { useOpenCourse } from './useOpenCourse';

interface ProductHorizontalItemProps {
  course: ProductCard;
  /** Opens the course's page on top of the one that is open already. */
  openInNewScreen?: boolean;
}

/** A course as a compact row, as wide as its list. */
export const ProductHorizontalItem = memo(function ProductHorizontalItem({
  course: card,
  openInNewScreen = true,
}: ProductHorizontalItemProps) {
  const styles = useStyledTheme(createProductHorizontalItemStyles);
  // Everything below reads this card and not the prop, so the link, the price and the reduction
  // rest on the same data.
  const course = withoutEmptyDiscount(useOwnCard(card));
  const { freeMode } = useAppConfig();
  const { isSubscriptionActive } = useAuth();
  // The subscription counts here, so a course that was not bought may still show StudyLine in
  // place of its price.
  const hasAccess = canStudy(course, isSubscriptionActive);
  const { page, openCourse } = useOpenCourse(
    course,
    hasAccess,
    openInNewScreen,
    getProductShowKey(course),
  );

  return (
    <Link to={page} onPress={openCourse} style={styles.row}>
      <CoursePicture course={course} style={styles.picture} />
      <View style={styles.texts}>
        <AppText variant="Title_xsm" numberOfLines={2}>
          {course.title}
        </AppText>
        {!freeMode && (hasAccess ? <StudyLine course={course} /> : <OfferLines course={course} />)}
      </View>
    </Link>
  );
});

function OfferLines({ course }: { course: ProductCard }) {
  const styles = useStyledTheme(createProductHorizontalItemStyles);
  // This check comes before the price, so an unpublished course shows no price and no cart button.
  // A status with no label of its own falls back to course.status.publishing.
  if (!isPublished(course)) {
    return (
      <AppText variant="Button_sm" color="brand">
        {t(getUnpublishedProductFooterLabelKey(course.status) ?? 'course.status.publishing')}
      </AppText>
    );
  }
  // The keys tie CartButton and Countdown to the course's id, so a row reused for another course
  // mounts them afresh and does not carry over their state. A free course has no cart button but
  // still gets its price text.
  return (
    <View style={styles.offer}>
      <View style={styles.priceLine}>
        {isPaid(course) && <CartButton key={course.id} course={course} opensCart />}
        <AppText variant="Title_sm" style={styles.price}>
          {getPriceText(course)}
        </AppText>
      </View>
      <ReductionLine course={course}>
        <Countdown key={course.id} course={course} />
      </ReductionLine>
    </View>
  );
}

/**
 * The texts take the width left beside the fixed picture, which keeps a long title from pushing
 * the picture out of the row.
 */
const createProductHorizontalItemStyles = ({ radius, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row-reverse', gap: spacing.sds_12, padding: spacing.sds_8 },
    picture: { width: 90, height: 69, borderRadius: radius.rounded6 },
    texts: { flex: 1, gap: spacing.sds_4 },
    // The former price stands over the price, and is read after it.
    offer: { flexDirection: 'column-reverse', gap: spacing.sds_4 },
    priceLine: { flexDirection: 'row', alignItems: 'center' },
    price: { flex: 1 },
  });
