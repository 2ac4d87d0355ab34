/*
 * Lays majors out as pairs of cards, either as a plain block inside another page or as a scrolling
 * page of its own.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import { UniversityMajorCard } from './UniversityMajorCard';
import type { UniversityMajor } from './universityMajors';

interface UniversityMajorsGridProps {
  /**
   * Shown in the given order. Titles serve as React keys, so they must differ within one list.
   */
  majors: readonly UniversityMajor[];
  /** Fills a screen of its own. */
  scrollable?: boolean;
}

/** Majors in two columns; each opens its study program. */
export function UniversityMajorsGrid({ majors, scrollable = false }: UniversityMajorsGridProps) {
  const styles = useStyledTheme(createUniversityMajorsGridStyles);

  const grid = (
    <View style={styles.grid}>
      {majors.map((major) => (
        <View key={major.title} style={styles.place}>
          <UniversityMajorCard major={major} />
        </View>
      ))}
    </View>
  );
  // Without its own ScrollView the block takes its full height, and the page around it can do the
  // scrolling.
  if (!scrollable) return grid;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {grid}
    </ScrollView>
  );
}

/**
 * The space between cards is padding inside each 50% place; a gap on the grid would add to the two
 * halves and push the second card onto the next row.
 */
const createUniversityMajorsGridStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    page: { paddingTop: spacing.sds_12, paddingBottom: spacing.sds_16 },
    grid: { flexDirection: 'row-reverse', flexWrap: 'wrap', marginHorizontal: spacing.sds_8 },
    place: {
      width: '50%',
      paddingHorizontal: spacing.sds_4,
      paddingBottom: spacing.sds_8,
    },
  });
