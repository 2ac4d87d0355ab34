/*
 * Lists what useParentCategories gives and leaves it to the caller what a press does: the category
 * page navigates with the whole category, while the filter picker takes just its id.
 */
import { AppText, Icon } from 'design-system';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import type { Category } from '#/core/records/Category';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { useParentCategories } from './useParentCategories';

interface ParentCategoryListProps {
  onPress: (category: Category) => void;
  /** Stands at the right of a category's name. */
  renderSign?: (id: number) => ReactNode;
}

/** The top-level categories, each of which leads to its subjects, or why there are none yet. */
export function ParentCategoryList({ onPress, renderSign }: ParentCategoryListProps) {
  // Holds an empty array until the data is there, so the rows below need no check.
  const { categories, request } = useParentCategories();
  // A failure takes the place of the whole list. Otherwise AwaitedContent stands inside the scroll
  // view, above the rows.
  if (request.failure) return <AwaitedContent {...request} />;
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <AwaitedContent {...request} />
      {categories.map((category) => (
        <Pressable
          key={category.id}
          role="button"
          onPress={() => onPress(category)}
          style={styles.row}
        >
          {renderSign?.(category.id)}
          <AppText variant="Title_md_medium" color="secondary" style={styles.name}>
            {category.name}
          </AppText>
          <Icon name="ArrowLeft2" size={20} color="tertiary" />
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * `flexGrow` stretches the content to the height of the scroll view, which gives AwaitedContent
 * room while there are no rows.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingVertical: 8 },
  row: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  name: { flex: 1 },
});
