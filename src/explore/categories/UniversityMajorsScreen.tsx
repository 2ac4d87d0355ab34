import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { UniversityMajorsGrid } from '#/catalogue/categories/UniversityMajorsGrid';
import { UNIVERSITY_MAJORS } from '#/catalogue/categories/universityMajors';

export function UniversityMajorsScreen() {
  const styles = useStyledTheme(createUniversityMajorsScreenStyles);
  return (
    <View style={styles.screen}>
      <UniversityMajorsGrid majors={UNIVERSITY_MAJORS} scrollable />
    </View>
  );
}

const createUniversityMajorsScreenStyles = ({ color }: Theme) =>
  StyleSheet.create({ screen: { flex: 1, backgroundColor: color.bg.primary } });
