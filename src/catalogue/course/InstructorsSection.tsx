/*
 * Lists a course's instructors as cards under one heading, or shows nothing at all when there are
 * none.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { Instructor } from '#/core/records/Instructor';
import { t } from '#/texts/t';
import { CourseSection } from './CourseSection';
import { InstructorCard } from './InstructorCard';

/**
 * The slug is each card's key, so it should differ between the instructors of one course.
 */
export function InstructorsSection({ instructors }: { instructors: readonly Instructor[] }) {
  const styles = useStyledTheme(createInstructorsStyles);
  // CourseSection would draw its heading even over an empty list. The return stands after the
  // hook, which has to run at every render.
  if (instructors.length === 0) return null;
  return (
    <CourseSection title={t('course.instructor')}>
      <View style={styles.list}>
        {instructors.map((instructor) => (
          <InstructorCard key={instructor.slug} instructor={instructor} />
        ))}
      </View>
    </CourseSection>
  );
}

const createInstructorsStyles = ({ spacing }: Theme) =>
  StyleSheet.create({ list: { gap: spacing.sds_8 } });
