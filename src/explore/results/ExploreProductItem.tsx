/*
 * Draws one course as a result row, with its picture, a reduction badge, facts and a footer to
 * start or buy from. The card first goes through useOwnCard, and what that returns feeds
 * useProductCardGrid, which supplies the destination, the handlers and the state of the
 * subscription. ProductsScreen and ExploreResults both use it for their rows.
 */
import { AppBadge } from 'design-system';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { CardFooter } from '#/catalogue/cards/CardFooter';
import { CertificateBadge } from '#/catalogue/cards/CertificateBadge';
import { CourseFact } from '#/catalogue/cards/CourseFact';
import { CoursePicture } from '#/catalogue/cards/CoursePicture';
import { getReductionBadge } from '#/catalogue/cards/cardOffer';
import { getLength, hasCertificate, isPublished } from '#/catalogue/cards/courseFacts';
import { useProductCardGrid } from '#/catalogue/cards/useProductCardGrid';
import { useAppConfig } from '#/core/appConfig/useAppConfig';
import { useAuth } from '#/core/auth/useAuth';
import { useOwnCard } from '#/core/product/boughtCourses';
import { getInstructorNames } from '#/core/product/getInstructorNames';
import type { ProductCard } from '#/core/records/ProductCard';
import { RESULT_PICTURE, ResultRow } from './ResultRow';

/** A course among the results, with all that can be done with it. */
export const ExploreProductItem = memo(function ExploreProductItem({
  course: card,
}: {
  course: ProductCard;
}) {
  // In free mode the footer is left out, and with it the only use of start below.
  const { freeMode } = useAppConfig();
  // Everything below reads this course and not the card from the props, so that picture, badge and
  // footer agree.
  const course = useOwnCard(card);
  const { isLoggedIn } = useAuth();
  const { isSubscriptionActive, page, openCourse, startLearning } = useProductCardGrid(
    course,
    true,
  );
  /** Whoever has a free video starts it on its own page here, too. */
  const start = async () =>
    isLoggedIn && course.type === 'video' ? openCourse() : startLearning();
  const badge = getReductionBadge(course, isSubscriptionActive);
  const instructors = getInstructorNames(course);
  // False for a course that isn't published, so the row then shows no length.
  const length = isPublished(course) && getLength(course);

  return (
    <ResultRow
      title={course.title}
      hasTallTitle
      to={page}
      onPress={openCourse}
      picture={
        <>
          <CoursePicture course={course} style={RESULT_PICTURE} />
          {badge && <AppBadge label={badge} color="danger" style={styles.badge} />}
        </>
      }
    >
      {hasCertificate(course) && <CertificateBadge />}
      {instructors && <CourseFact icon="Userboard" text={instructors} />}
      {length && <CourseFact icon="CircleClock1" text={length} />}
      {!freeMode && (
        <CardFooter
          course={course}
          isSubscriptionActive={isSubscriptionActive}
          isInRow
          onStart={start}
        />
      )}
    </ResultRow>
  );
});

/**
 * Stretches over the width of the picture's column in ResultRow, 140, with the label in its
 * middle.
 */
const styles = StyleSheet.create({ badge: { alignSelf: 'stretch', justifyContent: 'center' } });
