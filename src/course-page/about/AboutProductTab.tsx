/*
 * Stacks the sections that describe a course in one padded column and picks them by its data.
 * Whether the course is published decides between its contents and a plain list of topics, and
 * between the quality guarantee and the publishing timeline. The numbered chapters are worked out
 * here and passed on together with `onPlayLesson`, through which a chosen lesson reaches the page
 * that owns the player.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { CourseHtmlRenderer } from '#/catalogue/course/CourseHtmlRenderer';
import { InstructorsSection } from '#/catalogue/course/InstructorsSection';
import { SoftwareAndPrerequiresTab } from '#/catalogue/course/SoftwareAndPrerequiresTab';
import { SubjectCategoriesSection } from '#/catalogue/course/SubjectCategoriesSection';
import { SuggestedSection } from '#/catalogue/sections/SuggestedSection';
import type { Course } from '#/core/records/Course';
import type { PreviewStep } from '#/core/records/PreviewCollection';
import { AboutCourseSubscriptionCard } from '#/plans/AboutCourseSubscriptionCard';
import { t } from '#/texts/t';
import { CertificateCard } from './CertificateCard';
import { CourseChaptersSection } from './CourseChaptersSection';
import { CourseContentsSection } from './CourseContentsSection';
import { CourseKloSection } from './CourseKloSection';
import { CoursePublishTimeLine } from './CoursePublishTimeLine';
import { getNumberedChapters } from './previewChapters';
import { QualityGuaranteeSection } from './QualityGuaranteeSection';

interface AboutProductTabProps {
  course: Course;
  /**
   * Takes the chosen step together with the steps it is played among, so the receiver needs no
   * lookup of its own.
   */
  onPlayLesson: (step: PreviewStep, steps: PreviewStep[]) => void;
}

/** What a course teaches, how it is made up and who made it. */
export function AboutProductTab({ course, onPlayLesson }: AboutProductTabProps) {
  const styles = useStyledTheme(createAboutProductTabStyles);
  const { product } = course;
  // Any status other than 'published' counts as unpublished here, also one that is added later.
  const isPublished = product.status === 'published';
  // Worked out before the layout, because an empty list leaves out the whole chapters section.
  const chapters = getNumberedChapters(product);

  // The guarantee needs a published course whose price isn't 0, so a free one goes without it.
  // Missing instructors and categories are passed on as empty lists, which spares those sections a
  // check for undefined.
  return (
    <View style={styles.container}>
      <CourseKloSection klo={product.klo} />
      {chapters.length > 0 && (
        <CourseChaptersSection product={product} chapters={chapters} onPlayLesson={onPlayLesson} />
      )}
      <AboutCourseSubscriptionCard style={styles.subscriptionCard} />
      {isPublished ? (
        <CourseContentsSection product={product} />
      ) : (
        <CourseHtmlRenderer
          title={t('course.topics')}
          content={product.preview?.description_list}
        />
      )}
      <CourseHtmlRenderer
        title={t('product.productInfo')}
        content={product.description_data?.description}
      />
      {product.hasCertificate && <CertificateCard />}
      <SoftwareAndPrerequiresTab course={course} />
      {!isPublished && <CoursePublishTimeLine productStatus={product.progress_status} />}
      <InstructorsSection instructors={product.instructors ?? []} />
      {isPublished && product.price !== 0 && <QualityGuaranteeSection />}
      <SubjectCategoriesSection categories={product.categories ?? []} />
      <View style={styles.fullWidth}>
        <SuggestedSection />
      </View>
    </View>
  );
}

/**
 * The negative margin of `fullWidth` cancels the container's horizontal padding, so the
 * suggestions reach both edges of the screen column. Both must use the same spacing: with a larger
 * padding the section would stay indented, with a smaller one it would stick out.
 */
const createAboutProductTabStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    container: { paddingHorizontal: spacing.sds_16, paddingBottom: spacing.sds_48 },
    subscriptionCard: { marginVertical: spacing.sds_24 },
    fullWidth: { marginHorizontal: -spacing.sds_16 },
  });
