import { spacing } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { Instructor } from '#/core/records/Instructor';
import { t } from '#/texts/t';
import { CourseSection } from './CourseSection';
import { InstructorCard } from './InstructorCard';

export function InstructorsSection({ instructors }: { instructors: readonly Instructor[] }) {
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

const styles = StyleSheet.create({ list: { gap: spacing.sds_8 } });
