import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Category } from '#/core/records/Category';
import { FailurePlaceholder } from '#/widgets/FailurePlaceholder';
import { PageSpinner } from '#/widgets/PageSpinner';
import { CategoryRow } from './CategoryRow';
import { useParentCategories } from './useParentCategories';

interface ParentCategoryListProps {
  onPress: (category: Category) => void;
  /** Stands beside a category's name. */
  renderSign?: (id: number) => ReactNode;
}

/** The top-level categories, or why there are none yet. */
export function ParentCategoryList({ onPress, renderSign }: ParentCategoryListProps) {
  const { categories, isLoading, failure, reload } = useParentCategories();
  if (failure) return <FailurePlaceholder failure={failure} onRetryPress={reload} />;
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {isLoading && <PageSpinner />}
      {categories.map((category) => (
        <CategoryRow key={category.id} name={category.name} onPress={() => onPress(category)}>
          {renderSign?.(category.id)}
        </CategoryRow>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 1, paddingVertical: 8 } });
