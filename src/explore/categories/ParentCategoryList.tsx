import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Category } from '#/core/records/Category';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { CategoryRow } from './CategoryRow';
import { useParentCategories } from './useParentCategories';

interface ParentCategoryListProps {
  onPress: (category: Category) => void;
  /** Stands beside a category's name. */
  renderSign?: (id: number) => ReactNode;
}

/** The top-level categories, or why there are none yet. */
export function ParentCategoryList({ onPress, renderSign }: ParentCategoryListProps) {
  const { categories, request } = useParentCategories();
  if (request.failure) return <AwaitedContent {...request} />;
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <AwaitedContent {...request} />
      {categories.map((category) => (
        <CategoryRow key={category.id} name={category.name} onPress={() => onPress(category)}>
          {renderSign?.(category.id)}
        </CategoryRow>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 1, paddingVertical: 8 } });
