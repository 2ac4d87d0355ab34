/*
 * Draws a right-to-left row of category chips and reports presses by id. It holds no choice
 * itself: the parent's `activeId` decides which chip is filled and which one `useChosenInView`
 * gets to see, so a press changes the look only once the parent passes a new id.
 */
import { AppText, Chip, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { RightToLeftScroller } from '#/widgets/strip/RightToLeftScroller';
import { useChosenInView } from '#/widgets/strip/useChosenInView';
import type { ProgramCategory } from './programApi';

interface ProgramCategoryChipsProps {
  categories: readonly ProgramCategory[];
  /**
   * While undefined, no chip is filled and none carries the `chosen` ref.
   */
  activeId?: number;
  onSelect: (id: number) => void;
}

/** One chip for each category; the active one comes into the middle. */
export function ProgramCategoryChips({
  categories,
  activeId,
  onSelect,
}: ProgramCategoryChipsProps) {
  const styles = useStyledTheme(createProgramCategoryChipsStyles);
  // The three refs belong on the scroller, on the row within it and on the active chip's wrapper.
  // `chosen` moves to another wrapper as `activeId` changes, so it must stay on one chip at a
  // time.
  const { scroller, track, chosen } = useChosenInView(activeId, { first: categories[0]?.id });
  return (
    <View style={styles.section}>
      <AppText variant="Title_sm" style={styles.title}>
        {t('program.selectCategory')}
      </AppText>
      <RightToLeftScroller ref={scroller}>
        <View ref={track} style={styles.chips}>
          {categories.map(({ id, name }) => (
            <View key={id} ref={id === activeId ? chosen : undefined}>
              <Chip
                label={name ?? ''}
                size="md"
                type="rounded"
                color="default"
                variant={id === activeId ? 'fill' : 'light'}
                selected={id === activeId}
                onPress={() => onSelect(id)}
              />
            </View>
          ))}
        </View>
      </RightToLeftScroller>
    </View>
  );
}

const createProgramCategoryChipsStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    section: { gap: spacing.sds_12, paddingVertical: spacing.sds_12 },
    title: { paddingHorizontal: spacing.sds_16 },
    chips: { flexDirection: 'row-reverse', gap: spacing.sds_8, paddingHorizontal: spacing.sds_16 },
  });
