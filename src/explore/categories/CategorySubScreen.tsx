/*
 * Lists the subjects found in the route's `parent`, without a request of its own, and makes each a
 * link to a search with that single subject as its category filter.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { searchFor } from '#/core/records/ExploreParams';
import { Link } from '#/widgets/links/Link';

/** The subjects of a category; each leads to the search among its courses. */
export function CategorySubScreen({ route }: ScreenProps<'CategorySub'>) {
  const styles = useStyledTheme(createCategorySubStyles);
  // `childs` may be missing, as in the navigator's initial parent `{ id: 0 }`; the list is then
  // empty.
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {(route.params.parent.childs ?? []).map(({ id, name }) => (
        <Link key={id} to={searchFor({ categories: [{ id, name }] })} style={styles.row}>
          <AppText color="secondary">{name}</AppText>
        </Link>
      ))}
    </ScrollView>
  );
}

const createCategorySubStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    list: { paddingVertical: spacing.sds_8 },
    row: { minHeight: 48, justifyContent: 'center', paddingHorizontal: spacing.sds_16 },
  });
