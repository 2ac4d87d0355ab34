/*
 * Shows one scrolling page built from the course in the route's params, with nothing fetched here.
 * The description, the instructors and the categories are picked from the product, while the
 * section on software and prerequisites gets the whole course.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet } from 'react-native';
import { CourseHtmlRenderer } from '#/catalogue/course/CourseHtmlRenderer';
import { InstructorsSection } from '#/catalogue/course/InstructorsSection';
import { SoftwareAndPrerequiresTab } from '#/catalogue/course/SoftwareAndPrerequiresTab';
import { SubjectCategoriesSection } from '#/catalogue/course/SubjectCategoriesSection';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';

/** What an owned course is about, and who made it. */
export function AboutCoursScreen({ route: { params } }: ScreenProps<'AboutCourse'>) {
  const styles = useStyledTheme(createAboutCoursScreenStyles);
  const { course } = params;
  // The empty lists stand in for fields that are undefined, but not for null, which would be
  // passed on as it is. A product without description data hands the renderer undefined as its
  // content.
  const { description_data, instructors = [], categories = [] } = course.product;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <CourseHtmlRenderer
        title={t('product.productInfo')}
        content={description_data?.description}
      />
      <SoftwareAndPrerequiresTab course={course} />
      <InstructorsSection instructors={instructors} />
      <SubjectCategoriesSection categories={categories} />
    </ScrollView>
  );
}

const createAboutCoursScreenStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { paddingHorizontal: spacing.sds_16 },
  });
