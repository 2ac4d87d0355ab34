/*
 * Heads a course with its title, adds the way to the certificate if it has one, and lists its
 * chapters. Without chapters the login decides what stands there: somebody logged in sees a
 * spinner as long as the course is being fetched, anybody else is asked to sign in. A step pressed
 * in a chapter goes unchanged to onHandlePressTopic.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { courseApi } from '#/core/api/courseApi';
import { useAuth } from '#/core/auth/useAuth';
import type { Course } from '#/core/records/Course';
import type { CourseStep } from '#/core/records/CourseStep';
import { useRequest } from '#/core/requests/useRequest';
import { PageSpinner } from '#/widgets/PageSpinner';
import { CourseCertificate } from './CourseCertificate';
import { SignInToStudy } from './SignInToStudy';
import { TopicsDropBox } from './TopicsDropBox';

interface TopicsTabProps {
  course: Course;
  /** The step in the player, else the one to go on with. */
  currentStepId?: number;
  onHandlePressTopic: (step: CourseStep) => void;
}

/** The chapters of an owned course. */
export function TopicsTab({ course, currentStepId, onHandlePressTopic }: TopicsTabProps) {
  const styles = useStyledTheme(createTopicsTabStyles);
  const { isLoggedIn } = useAuth();
  // A course without the field counts as one without chapters. The boxes are keyed by their place,
  // so an open state belongs to the place and not to the chapter that happens to stand there.
  const { product, original_lessons: chapters = [] } = course;
  return (
    <View style={styles.tab}>
      <AppText role="heading" variant="Title_md_medium" numberOfLines={3}>
        {product.title}
      </AppText>
      {product.hasCertificate && <CourseCertificate course={course} />}
      {chapters.length > 0 && (
        <View style={styles.chapters}>
          {chapters.map((chapter, index) => (
            <TopicsDropBox
              key={String(index)}
              course={course}
              topic={chapter}
              index={index}
              currentStepId={currentStepId}
              onPressItem={onHandlePressTopic}
            />
          ))}
        </View>
      )}
      {chapters.length === 0 &&
        (isLoggedIn ? <AwaitedChapters productId={product.id} /> : <SignInToStudy />)}
    </View>
  );
}

/** Whoever has only just bought the course comes here with what was known of it before. */
function AwaitedChapters({ productId }: { productId: number }) {
  // Mounting is told not to fetch, so this only watches a request for the same product that was
  // started elsewhere. When none is running, nothing is drawn.
  const { isValidating } = useRequest(courseApi.product(productId), { revalidateOnMount: false });
  return isValidating && <PageSpinner />;
}

/**
 * The hidden overflow cuts the tinted title of an open chapter to the rounded corners of the
 * frame.
 */
const createTopicsTabStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    tab: { gap: spacing.sds_16, paddingHorizontal: spacing.sds_16, paddingVertical: 30 },
    chapters: {
      overflow: 'hidden',
      borderWidth: border.border_size_1,
      borderColor: color.border.card,
      borderRadius: radius.rounded8,
    },
  });
