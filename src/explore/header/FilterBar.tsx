/*
 * Shows what sorting and how many filters are in force, and opens the sheet for either through
 * layers. It holds no state: labels and colours are worked out from the explore context on each
 * render.
 */
import { Chip, toPersianDigits } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { useExplore } from '../ExploreScreenContext';
import { sortItems } from '../exploreItems';

/** Opens the sorts and, for courses, the filters; it tells what is chosen of both. */
export function FilterBar() {
  const { sortBy, filters, searchType, layers } = useExplore();
  // Undefined when sortBy matches no item; the chip then falls back to a general text.
  const sort = sortItems.find(({ id }) => id === sortBy);
  const hasActiveFilters = filters.length > 0;

  // With three filters the second chip turns to the brand colour and shows the count in Persian
  // digits. For learning paths it isn't rendered at all, whatever filters are set.
  return (
    <View style={styles.bar}>
      <Chip
        label={sort?.title ?? t('explore.moreView')}
        iconRight="Swap"
        color="default"
        variant="outline"
        type="rounded"
        onPress={() => layers.open('sort')}
      />
      {searchType === 'product' && (
        <Chip
          label={
            hasActiveFilters
              ? t('explore.filtersCount', { n: toPersianDigits(String(filters.length)) })
              : t('explore.filters')
          }
          iconRight="Preferences"
          color={hasActiveFilters ? 'brand' : 'default'}
          variant={hasActiveFilters ? 'light' : 'outline'}
          type="rounded"
          onPress={() => layers.open('filter')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row-reverse', gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
});
