import { AppText, Chip, spacing } from 'design-system';
import { useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { t } from '#/texts/t';
import { RightToLeftScroller } from '#/widgets/strip/RightToLeftScroller';
import type { RightToLeftScrollerHandle } from '#/widgets/strip/RightToLeftScrollerProps';
import type { ProgramCategory } from './programApi';

interface ProgramCategoryChipsProps {
  categories: readonly ProgramCategory[];
  activeId?: number;
  onSelect: (id: number) => void;
}

/** One chip for each category; the active one comes into the middle. */
export function ProgramCategoryChips({
  categories,
  activeId,
  onSelect,
}: ProgramCategoryChipsProps) {
  const { width: windowWidth } = useWindowDimensions();
  const strip = useRef<RightToLeftScrollerHandle>(null);
  const rowWidth = useRef(0);
  const chips = useRef(new Map<number, { x: number; width: number }>());

  useEffect(() => {
    const chip = chips.current.get(activeId ?? 0);
    if (!chip) return;
    // The strip counts from the right.
    const middle = rowWidth.current - chip.x - chip.width / 2;
    strip.current?.scrollTo(Math.max(0, middle - windowWidth / 2), true);
  }, [activeId, windowWidth]);

  return (
    <View style={styles.section}>
      <AppText variant="Title_sm" style={styles.title}>
        {t('program.selectCategory')}
      </AppText>
      <RightToLeftScroller ref={strip}>
        <View
          onLayout={({ nativeEvent }) => {
            rowWidth.current = nativeEvent.layout.width;
          }}
          style={styles.chips}
        >
          {categories.map(({ id, name }) => (
            <View
              key={id}
              onLayout={({ nativeEvent }) => chips.current.set(id, nativeEvent.layout)}
            >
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

const styles = StyleSheet.create({
  section: { gap: spacing.sds_12, paddingVertical: spacing.sds_12 },
  title: { paddingHorizontal: spacing.sds_16 },
  chips: { flexDirection: 'row-reverse', gap: spacing.sds_8, paddingHorizontal: spacing.sds_16 },
});
