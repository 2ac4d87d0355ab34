/*
 * Shows a course's subjects as a wrapping row of chips under a title. A press hands that one
 * chip's id and name to searchFor and spreads the result into the arguments of navigate, so no
 * route is named here. For an empty list nothing is drawn, not even the title.
 */
import { Chip, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { searchFor } from '#/core/records/ExploreParams';
import { t } from '#/texts/t';
import type { NamedCategory } from '../categories/sectionCategories';
import { CourseSection } from './CourseSection';

/** The subjects of a course; each leads to the search among its courses. */
export function SubjectCategoriesSection({ categories }: { categories: readonly NamedCategory[] }) {
  const styles = useStyledTheme(createSubjectCategoriesStyles);
  const navigation = useAppNavigation();
  // Has to stay below both hooks: React needs the same hooks on each render, also when the list
  // goes from empty to filled.
  if (categories.length === 0) return null;

  return (
    <CourseSection title={t('product.subjectCategoriesTitle')}>
      <View style={styles.chips}>
        {categories.map(({ id, name }) => (
          <Chip
            key={id}
            label={name}
            color="brand"
            variant="light"
            type="rounded"
            onPress={() => navigation.navigate(...searchFor({ categories: [{ id, name }] }))}
          />
        ))}
      </View>
    </CourseSection>
  );
}

const createSubjectCategoriesStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    chips: { flexDirection: 'row-reverse', flexWrap: 'wrap', gap: spacing.sds_8 },
  });
