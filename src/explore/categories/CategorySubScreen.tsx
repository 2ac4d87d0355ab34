import { AppText, type Theme, useStyledTheme } from 'design-system';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { defaultFilter } from '#/core/records/ExploreParams';

/** The subjects of a category; each leads to the search among its courses. */
export function CategorySubScreen({ route }: ScreenProps<'CategorySub'>) {
  const navigation = useAppNavigation();
  const styles = useStyledTheme(createCategorySubStyles);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.list}>
      {(route.params.parent.childs ?? []).map(({ id, name }) => (
        <Pressable
          key={id}
          role="link"
          onPress={() =>
            navigation.navigate('Explore', {
              startWithSearch: false,
              filters: { ...defaultFilter, categories: [{ id, name }] },
            })
          }
          style={styles.row}
        >
          <AppText color="secondary">{name}</AppText>
        </Pressable>
      ))}
    </ScrollView>
  );
}

const createCategorySubStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.bg.primary },
    list: { paddingVertical: spacing.sds_8 },
    row: { minHeight: 48, justifyContent: 'center', paddingHorizontal: spacing.sds_16 },
  });
