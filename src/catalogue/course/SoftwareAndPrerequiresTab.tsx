/*
 * Splits a course's prerequisites by type and gives each of the two lists its own section, with
 * cards for courses and chips for software. A course may show both sections, one or none, and an
 * entry of another type appears in neither. The second section looks at the first list just to
 * choose its top margin.
 */
import { Chip, Icon, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { Course } from '#/core/records/Course';
import { t } from '#/texts/t';
import { Plate } from '#/widgets/Plate';
import { CourseSection } from './CourseSection';
import { PrerequisiteCourseCard } from './PrerequisiteCourseCard';

/** What a course assumes: other courses to take first, and software to work with. */
export function SoftwareAndPrerequiresTab({ course }: { course: Course }) {
  const styles = useStyledTheme(createPrerequisitesStyles);
  // A product without this field counts as one that assumes nothing, so both filters still get a
  // list.
  const prerequisites = course.product.product_prerequisites ?? [];
  const courses = prerequisites.filter(({ type }) => type === 'course');
  const software = prerequisites.filter(({ type }) => type === 'software');

  // With software alone, style is false, which React Native ignores; belowCourses takes the top
  // margin away only when cards stand above.
  return (
    <>
      {courses.length > 0 && (
        <CourseSection title={t('product.prerequisitesTitle')} style={styles.courses}>
          {courses.map((item) => (
            <PrerequisiteCourseCard key={item.id} item={item} />
          ))}
        </CourseSection>
      )}
      {software.length > 0 && (
        <CourseSection
          title={t('product.relatedSoftwareTitle')}
          style={courses.length > 0 && styles.belowCourses}
        >
          <View style={styles.software}>
            <Plate size={32} color="secondary">
              <Icon name="FolderOpen" size={15} color="secondary" />
            </Plate>
            {software.map(({ id, title }) => (
              <Chip key={id} label={title} color="default" variant="light" type="rounded" />
            ))}
          </View>
        </CourseSection>
      )}
    </>
  );
}

const createPrerequisitesStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    courses: { gap: spacing.sds_8 },
    belowCourses: { marginTop: 0 },
    software: {
      flexDirection: 'row-reverse',
      flexWrap: 'wrap',
      alignItems: 'center',
      gap: spacing.sds_4,
    },
  });
