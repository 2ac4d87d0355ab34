/*
 * Lays out category tiles three to a row and adds one more that leads to the full list. Each tile
 * is a link whose destination depends on its id: the added tile opens the category list, the
 * others open a search for their category. Tile sizes are worked out from the window width, so
 * they change with it.
 */
import { AppImage } from 'design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Destination } from '#/core/navigation/useAppNavigation';
import { searchFor } from '#/core/records/ExploreParams';
import { t } from '#/texts/t';
import { Link } from '#/widgets/links/Link';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { LineDrawing } from '#/widgets/pictures/LineDrawing';
import type { OlderCategory } from './olderCategories';

const INSET = 16;
const COLUMNS = 3;

/**
 * Shaped like a category so that it goes through the same map as the rest. Its id serves as the
 * React key and tells findPage which tile this is, so no real category may have -1. Having no
 * image, it gets the line drawing.
 */
const SEE_ALL: OlderCategory = {
  id: -1,
  title: t('category.seeAllCategory'),
  slug: '99999',
};

const findPage = ({ id, title }: OlderCategory): Destination =>
  id === SEE_ALL.id
    ? ['MainStack', { screen: 'Categories', params: { screen: 'CategoryList', pop: true } }]
    : searchFor({ categories: [{ id, name: title }] });

/** Tiles in three columns from the right; the last one leads to all categories. */
export function HomeCategoryList({ data }: { data: readonly OlderCategory[] }) {
  const styles = useStyledTheme(createHomeCategoryListStyles);
  const { width } = useWindowDimensions();
  // A tile is 8 narrower than its column, for a margin of 4 on each side. At a width of 390 the
  // column is 358 / 3, about 119.3, and the tile about 111.3. A wider margin without a narrower
  // tile would push the third one onto the next row.
  const column = (width - 2 * INSET) / COLUMNS;

  return (
    <View style={styles.list}>
      {[...data, SEE_ALL].map((category) => (
        <Link
          key={category.id}
          to={findPage(category)}
          style={[styles.tile, { width: column - 8, height: column + 4 }]}
        >
          {category.image ? (
            <AppImage source={category.image} resizeMode="contain" style={styles.picture} />
          ) : (
            <LineDrawing name="shapes" size={40} color={styles.title.color} />
          )}
          <NativeAppText
            variant="Caption01"
            textAlign="center"
            numberOfLines={2}
            style={styles.title}
          >
            {category.title}
          </NativeAppText>
        </Link>
      ))}
    </View>
  );
}

const createHomeCategoryListStyles = ({ color, radii }: AppTheme) =>
  StyleSheet.create({
    list: { flexDirection: 'row-reverse', flexWrap: 'wrap', paddingHorizontal: INSET },
    tile: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: 16,
      margin: 4,
      borderRadius: radii.sizeRadiiLg,
      backgroundColor: color.lightBG,
    },
    picture: { width: 41, height: 40, backgroundColor: 'transparent' },
    title: { color: color.text.title },
  });
