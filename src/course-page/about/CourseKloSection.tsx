/*
 * Shows the objectives of a course as a list with check marks, or nothing at all. Sorting and
 * stripping of markup happen in getObjectives; here the result is only drawn.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { CourseSection } from '#/catalogue/course/CourseSection';
import type { Product } from '#/core/records/Product';
import { t } from '#/texts/t';
import { DottedIcon } from './DottedIcon';
import { getObjectives } from './getObjectives';

/** What a learner can do after the course. */
export function CourseKloSection({ klo }: Pick<Product, 'klo'>) {
  const styles = useStyledTheme(createKloStyles);
  // Plain strings without ids, and two of them may be equal, hence the index as the key below.
  const objectives = getObjectives(klo);
  // Leaves out the title along with the list. It has to stay below the hook, since React needs the
  // same hooks to run on each render.
  if (objectives.length === 0) return null;

  return (
    <CourseSection title={t('product.kloTitle')} style={styles.section}>
      <View style={styles.list}>
        {objectives.map((objective, index) => (
          <View key={index} style={styles.row}>
            <DottedIcon name="Checkcircle1" color="tertiary" dotColor="secondary" />
            <AppText variant="Body_sm" style={styles.text}>
              {objective}
            </AppText>
          </View>
        ))}
      </View>
    </CourseSection>
  );
}

/**
 * The rows don't centre their children, so the icon stays beside the first line of an objective
 * that wraps.
 */
const createKloStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    section: { gap: spacing.sds_16 },
    list: { gap: spacing.sds_12 },
    row: { flexDirection: 'row-reverse', gap: spacing.sds_8 },
    text: { flex: 1 },
  });
