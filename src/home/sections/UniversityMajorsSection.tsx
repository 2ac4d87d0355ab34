/*
 * Shows a header above a grid of the majors in HOME_UNIVERSITY_MAJORS. The list is a constant, so
 * the section itself requests nothing and has no loading state; see-all opens the UniversityMajors
 * screen.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { UniversityMajorsGrid } from '#/catalogue/categories/UniversityMajorsGrid';
import { HOME_UNIVERSITY_MAJORS } from '#/catalogue/categories/universityMajors';
import { SectionHeader } from '#/catalogue/sections/SectionHeader';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';

export function UniversityMajorsSection() {
  const navigation = useAppNavigation();
  const styles = useStyledTheme(createUniversityMajorsSectionStyles);
  return (
    <View style={styles.section}>
      <SectionHeader
        title={t('home.universityMajors.title')}
        subtitle={t('home.universityMajors.subtitle')}
        onClickSeeAll={() => navigation.navigate('UniversityMajors')}
      />
      <UniversityMajorsGrid majors={HOME_UNIVERSITY_MAJORS} />
    </View>
  );
}

/**
 * Stays outside the component, so useStyledTheme is handed the same function at each render.
 */
const createUniversityMajorsSectionStyles = ({ spacing }: Theme) =>
  StyleSheet.create({ section: { paddingTop: spacing.sds_32 } });
