/*
 * Draws a course as an upright card with a picture, a title, facts and, outside free mode, an
 * action beside a price. One card object, made by useOwnCard and withoutEmptyDiscount, feeds all
 * of these. useOpenCourse gives the doors, which serve both the link around the card and the
 * action button inside it. Whether the course was bought decides between progress bar and divider,
 * while the subscription state goes to the price.
 */
import { AppText, ProgressBar, type Theme, useStyledTheme } from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppConfig } from '#/core/appConfig/useAppConfig';
import { useAuth } from '#/core/auth/useAuth';
import { useOwnCard } from '#/core/product/boughtCourses';
import { getProductShowKey } from '#/core/product/getProductShowKey';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';
import { Link } from '#/widgets/links/Link';
import { CourseFact } from './CourseFact';
import { CoursePicture } from './CoursePicture';
import { createCardFrame } from './cardFrame';
import { getInstructorName, getLength, getProgress, isPublished } from './courseFacts';
import { withoutEmptyDiscount } from './sale';
import { useOpenCourse } from './useOpenCourse';
import { VerticalActionButton } from './VerticalActionButton';
import { VerticalPrice } from './VerticalPrice';

interface ProductVerticalItemProps {
  course: ProductCard;
  /** Opens the course's page on top of the one that is open already. */
  openInNewScreen?: boolean;
}

/** The upright card of campaign, promotion and instructor pages, which also takes registrations. */
export const ProductVerticalItem = memo(function ProductVerticalItem({
  course: card,
  openInNewScreen = true,
}: ProductVerticalItemProps) {
  const styles = useStyledTheme(createProductVerticalItemStyles);
  const course = withoutEmptyDiscount(useOwnCard(card));
  const { freeMode } = useAppConfig();
  const { isSubscriptionActive } = useAuth();
  // Access here means bought: a subscriber who has not bought the course passes false, unlike in
  // ProductHorizontalItem, where canStudy counts the subscription. Boolean turns a missing is_buy
  // into false.
  const doors = useOpenCourse(
    course,
    Boolean(course.is_buy),
    openInNewScreen,
    getProductShowKey(course),
  );

  // A missing or zero duration replaces both facts, the instructor too, with course.inRecord; an
  // unpublished course shows no facts. A bought course gets its progress bar even at 0, where
  // ProductCardGrid draws the divider. The key makes the action button start anew when the card is
  // reused for another course.
  return (
    <Link to={doors.page} onPress={doors.openCourse} style={styles.container}>
      <CoursePicture course={course} style={styles.image} />
      <View style={styles.header}>
        <AppText variant="Title_xsm" numberOfLines={2} style={styles.title}>
          {course.title}
        </AppText>
        {isPublished(course) &&
          (course.duration ? (
            <>
              <CourseFact icon="Userboard" text={getInstructorName(course)} />
              <CourseFact icon="CircleClock1" text={getLength(course)} />
            </>
          ) : (
            <CourseFact icon="Loadingcircle4" text={t('course.inRecord')} />
          ))}
      </View>
      <View style={styles.bottom}>
        {course.is_buy ? (
          <ProgressBar progress={getProgress(course)} style={styles.progress} />
        ) : (
          <View style={styles.divider} />
        )}
        {!freeMode && (
          <View style={styles.footer}>
            <VerticalActionButton key={course.id} course={course} doors={doors} />
            <VerticalPrice course={course} isSubscriptionActive={isSubscriptionActive} />
          </View>
        )}
      </View>
    </Link>
  );
});

const createProductVerticalItemStyles = (theme: Theme) => {
  const { border, color, growWithText, radius, spacing } = theme;
  // The frame fixes the height of the card. The title and the footer take their share of it
  // through growWithText, and the automatic margin moves the bottom block down to the edge.
  return StyleSheet.create({
    container: createCardFrame(theme),
    image: { height: 90, borderRadius: radius.rounded8 },
    header: { paddingHorizontal: spacing.sds_12, paddingTop: spacing.sds_8 },
    title: { height: growWithText(40), marginBottom: spacing.sds_12 },
    bottom: { marginTop: 'auto', paddingTop: spacing.sds_8 },
    progress: { marginHorizontal: spacing.sds_12 },
    divider: {
      height: border.border_size_1,
      marginHorizontal: spacing.sds_12,
      backgroundColor: color.border.card,
    },
    footer: {
      height: growWithText(64),
      flexDirection: 'row',
      alignItems: 'center',
      // What has no room beside the action stands over it.
      flexWrap: 'wrap-reverse',
      alignContent: 'center',
      gap: spacing.sds_4,
      paddingHorizontal: spacing.sds_12,
    },
  });
};
