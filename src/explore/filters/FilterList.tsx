/*
 * Shows the filters in the explore context as a titled strip of chips. No copy is kept here: a
 * press hands the chip to handleDeleteFilter, and the strip follows whatever filters the context
 * then holds.
 */
import { AppText, Chip } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { RightToLeftScroller } from '#/widgets/strip/RightToLeftScroller';
import { useExplore } from '../ExploreScreenContext';

/** All filters that are set; a press takes one back. */
export function FilterList() {
  const { filters, handleDeleteFilter } = useExplore();
  // The key joins type and id, since a category and an instructor may both have id 11. A chip that
  // has no id is told apart by its title instead.
  return (
    <View style={styles.block}>
      <AppText variant="Title_md_demibold" color="secondary" style={styles.title}>
        {t('explore.selectedFilters')}
      </AppText>
      <RightToLeftScroller contentStyle={styles.chips}>
        {filters.map((chip) => (
          <Chip
            key={`${chip.type} ${'id' in chip ? chip.id : chip.title}`}
            label={chip.title}
            iconLeft="IconlyCloseRemove"
            color="default"
            variant="outline"
            type="rounded"
            onPress={() => handleDeleteFilter(chip)}
          />
        ))}
      </RightToLeftScroller>
    </View>
  );
}

const styles = StyleSheet.create({
  // As wide as the page, whose edges the chips scroll under.
  block: { gap: 12, paddingVertical: 16, marginHorizontal: -16 },
  title: { marginHorizontal: 16 },
  chips: { flexDirection: 'row-reverse', gap: 8, paddingHorizontal: 16 },
});
