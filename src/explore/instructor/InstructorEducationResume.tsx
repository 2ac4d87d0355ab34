/*
 * Renders one bulleted row for each entry of an instructor's education, with the degree above the
 * university. Without a list it renders nothing. The rows have no wrapper, so the space between
 * them is up to the parent.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { InstructorProfile } from './instructorApi';

export function InstructorEducationResume({ instructor }: { instructor: InstructorProfile }) {
  const styles = useStyledTheme(createInstructorEducationStyles);
  return instructor.instructor_educational_background?.map(({ degree, university }, index) => (
    // Somebody may hold the same degree twice.
    <View key={`${index} ${degree}`} style={styles.row}>
      <View style={styles.bullet} />
      <View style={styles.texts}>
        <AppText variant="Title_sm">{degree}</AppText>
        <AppText variant="Body_sm" color="secondary">
          {university}
        </AppText>
      </View>
    </View>
  ));
}

/**
 * The bullet starts at the row's top, and marginTop lowers it to the first line of text; it has to
 * follow that text's size.
 */
const createInstructorEducationStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row-reverse', gap: spacing.sds_8 },
    bullet: {
      width: 5,
      height: 5,
      marginTop: 9,
      borderRadius: radius.full,
      backgroundColor: color.bg.brand,
    },
    texts: { flex: 1 },
  });
