/*
 * Shows the current order and filter as buttons, the categories as chips, and the sheets in which
 * order and filter are chosen. The buttons open a sheet by its name, 'sort' or 'filter', and a
 * choice goes straight to the tab's hook, which changes the query. Nothing is kept here: labels
 * and selected keys are read from `tab`.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { myCourseFilterOptions, myCourseSortOptions } from '#/core/product/myCourseOptions';
import { t } from '#/texts/t';
import { CategoryFilterChips } from '#/widgets/CategoryFilterChips';
import { MyCoursesControlButton } from '#/widgets/MyCoursesControlButton';
import { ChoiceSheet } from '#/widgets/sheets/ChoiceSheet';
import type { useAllCoursesTab } from './useAllCoursesTab';

/** Order and filters above the courses. */
export function CourseControls({ tab }: { tab: ReturnType<typeof useAllCoursesTab> }) {
  const styles = useStyledTheme(createCourseControlsStyles);
  // The button's label is looked up in the same options that the sheet lists, so the two agree. In
  // an organisation's tab the filter button is left out because `toQuery` ignores `filterKey`
  // there, and a choice would change nothing. The category chips are left out as well.
  return (
    <View style={styles.controls}>
      <View style={styles.buttons}>
        <MyCoursesControlButton
          label={myCourseSortOptions.find(({ key }) => key === tab.sortKey)?.title}
          icon="Swap"
          onPress={() => tab.sheets.open('sort')}
        />
        {!tab.isOrganization && (
          <MyCoursesControlButton
            label={myCourseFilterOptions.find(({ key }) => key === tab.filterKey)?.title}
            icon="Filter1"
            onPress={() => tab.sheets.open('filter')}
          />
        )}
      </View>
      {!tab.isOrganization && (
        <CategoryFilterChips
          categories={tab.categoryItems}
          selectedCategoryId={tab.categoryId}
          onSelectCategory={tab.onSelectCategory}
        />
      )}
      <ChoiceSheet
        {...tab.sheets.propsOf('sort')}
        title={t('myCourses.sortTitle')}
        options={myCourseSortOptions}
        selectedKey={tab.sortKey}
        onSelect={tab.onSelectSort}
      />
      <ChoiceSheet
        {...tab.sheets.propsOf('filter')}
        title={t('myCourses.filterTitle')}
        options={myCourseFilterOptions}
        selectedKey={tab.filterKey}
        onSelect={tab.onSelectFilter}
      />
    </View>
  );
}

/**
 * The side padding is on `buttons` and not on `controls`, since the chips are to reach the edges.
 * Buttons that don't fit side by side wrap onto another line.
 */
const createCourseControlsStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    controls: { gap: spacing.sds_8, paddingBottom: spacing.sds_12 },
    buttons: {
      flexDirection: 'row-reverse',
      flexWrap: 'wrap',
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_16,
    },
  });
