/*
 * Draws a strip of chips that scrolls sideways, one for each category, in the given order from the
 * right. It holds no choice of its own: a press hands the id to the caller, and the filled chip
 * changes once the caller passes that id back.
 */
import { Chip, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { RightToLeftScroller } from './strip/RightToLeftScroller';

/**
 * The id is also the chip's React key, so it must be unique in the list.
 */
export interface CategoryChip {
  /** "all", or the category's id. */
  id: string;
  label: string;
}

interface CategoryFilterChipsProps {
  categories: readonly CategoryChip[];
  /**
   * An id that no category has leaves all chips light.
   */
  selectedCategoryId: string;
  onSelectCategory: (id: string) => void;
}

/** Narrows a list to a category. With nothing to choose from it draws nothing. */
export function CategoryFilterChips({
  categories,
  selectedCategoryId,
  onSelectCategory,
}: CategoryFilterChipsProps) {
  const styles = useStyledTheme(createCategoryFilterChipsStyles);
  // A single entry is no choice either. The return stands below the hook, which has to run on
  // every render.
  if (categories.length <= 1) return null;
  return (
    <View style={styles.strip}>
      <RightToLeftScroller contentStyle={styles.content}>
        {categories.map(({ id, label }) => (
          <Chip
            key={id}
            label={label}
            color="default"
            variant={id === selectedCategoryId ? 'fill' : 'light'}
            selected={id === selectedCategoryId}
            onPress={() => onSelectCategory(id)}
          />
        ))}
      </RightToLeftScroller>
    </View>
  );
}

const createCategoryFilterChipsStyles = ({ size, spacing }: Theme) =>
  StyleSheet.create({
    strip: { maxHeight: size.sds_44 },
    content: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_16,
    },
  });
