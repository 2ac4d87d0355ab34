/*
 * Draws a heading and, below it, a sideways strip of category tiles in columns of two. The columns
 * are cut once, when the module loads; an odd number of categories leaves a single tile in the
 * last one. The tile width follows the window and is handed to each item, so the strip adapts when
 * the window changes.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { categories } from '#/catalogue/categories/categories';
import { SectionHeader } from '#/catalogue/sections/SectionHeader';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { RightToLeftScroller } from '#/widgets/strip/RightToLeftScroller';
import { CATEGORY_CIRCLE_SIZE } from './CategoryPicture';
import { HomeCategoryItem } from './HomeCategoryItem';

/** The tiles fill columns of two, so that the first ones are all in view. */
const columns = Array.from({ length: Math.ceil(categories.length / 2) }, (_, column) =>
  categories.slice(2 * column, 2 * column + 2),
);
/**
 * The fraction leaves a fifth column partly in view.
 */
const COLUMNS_IN_VIEW = 4.22;

export function HomeCategories() {
  const { width } = useWindowDimensions();
  const navigation = useAppNavigation();
  const styles = useStyledTheme(createHomeCategoriesStyles);
  // At a width of 390 this gives 346 / 4.22, about 82. At 300 it would be about 61, less than the
  // picture, so the circle's 64 is used.
  const itemWidth = Math.max(CATEGORY_CIRCLE_SIZE, (width - 12 - 4 * 8) / COLUMNS_IN_VIEW);

  return (
    <View style={styles.block}>
      <SectionHeader
        title={t('category.selectedCategories')}
        // The tab may stand at the subjects of one category.
        onClickSeeAll={() =>
          navigation.navigate('Categories', { screen: 'CategoryList', pop: true })
        }
      />
      <RightToLeftScroller contentStyle={styles.columns}>
        {columns.map((column) => (
          <View key={column[0]?.id} style={styles.column}>
            {column.map((category) => (
              <HomeCategoryItem key={category.id} category={category} width={itemWidth} />
            ))}
          </View>
        ))}
      </RightToLeftScroller>
    </View>
  );
}

/**
 * The columns run in reverse along the strip, while the two tiles within a column keep their order
 * from top to bottom.
 */
const createHomeCategoriesStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    block: { paddingTop: spacing.sds_8 },
    columns: { flexDirection: 'row-reverse', paddingHorizontal: spacing.sds_12 },
    column: { gap: spacing.sds_12, marginHorizontal: spacing.sds_4 },
  });
