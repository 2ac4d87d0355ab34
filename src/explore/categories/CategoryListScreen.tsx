import { Icon, type Theme, useStyledTheme, useTheme } from 'design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getCategoryAllIcon } from '#/catalogue/categories/getCategoryAllIcon';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { FailurePlaceholder } from '#/widgets/FailurePlaceholder';
import { PageSpinner } from '#/widgets/PageSpinner';
import { LineDrawing } from '#/widgets/pictures/LineDrawing';
import { CategoryRow } from './CategoryRow';
import { useParentCategories } from './useParentCategories';

export function CategoryListScreen() {
  const { categories, isLoading, failure, reload } = useParentCategories();
  const navigation = useAppNavigation();
  const styles = useStyledTheme(createCategoryListStyles);
  if (failure) return <FailurePlaceholder failure={failure} onRetryPress={reload} />;
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.list}>
      {isLoading && <PageSpinner />}
      {categories.map((category) => (
        <CategoryRow
          key={category.id}
          name={category.name}
          onPress={() => navigation.navigate('CategorySub', { parent: category })}
        >
          <CategorySign id={category.id} />
        </CategoryRow>
      ))}
    </ScrollView>
  );
}

function CategorySign({ id }: { id: number }) {
  const { icon } = useTheme().color;
  const drawing = getCategoryAllIcon(id);
  return (
    <View style={signStyles.box}>
      {drawing ? (
        <LineDrawing name={drawing} size={20} color={icon.secondary} />
      ) : (
        <Icon name="Questionmark" size={28} color="secondary" />
      )}
    </View>
  );
}

const signStyles = StyleSheet.create({
  box: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
});

const createCategoryListStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.bg.primary },
    list: { flexGrow: 1, paddingVertical: spacing.sds_8 },
  });
