/*
 * Shows one campaign by its id, first as a waiting or failed page, then under the campaign's
 * title. A campaign over the whole catalogue gets a view of its own; any other gets a paged list
 * of courses with categories, sorting and a footer. One call of useFestival holds the category,
 * sort, page and open sheet, and the parts below receive that object or pieces of it. The sort
 * sheet stands beside the list, so both must work on the same state.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { ProductHorizontalItem } from '#/catalogue/cards/ProductHorizontalItem';
import { ProductHorizontalItemLoader } from '#/catalogue/cards/ProductHorizontalItemLoader';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { AwaitedPage } from '#/widgets/AwaitedPage';
import { Divider } from '#/widgets/Divider';
import { Pagination } from '#/widgets/older-kit/Pagination';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { DataPickerSheet } from '#/widgets/sheets/DataPickerSheet';
import { RightToLeftScroller } from '#/widgets/strip/RightToLeftScroller';
import { FestivalAllProduct } from './FestivalAllProduct';
import { FestivalCategoryItem } from './FestivalCategoryItem';
import { FestivalFilter } from './FestivalFilter';
import { FestivalFooter } from './FestivalFooter';
import { FestivalHeader } from './FestivalHeader';
import { useFestival } from './useFestival';

/**
 * The sheet knows the sorts by these numbers, the server by words. FestivalScreen translates both
 * ways: 1 is "new" and the other is "popularity", so a third entry needs both translations
 * extended.
 */
const SORTS = [
  { id: 1, title: t('explore.newest') },
  { id: 2, title: t('explore.moreView') },
];

/** A sale campaign: what it offers, until when, and the courses in it. */
export function FestivalScreen({ route }: ScreenProps<'Festival'>) {
  const styles = useStyledTheme(createFestivalScreenStyles);
  // A banner may name it by a number.
  const page = useFestival(String(route.params.festivalId));
  // The remaining time is worked out anew at each render from the campaign's end, in seconds.
  const { festival, remainingTime } = page;

  // All hooks stand above this return, since React needs the same hooks in the same order on each
  // render, with or without a campaign.
  if (!festival) return <AwaitedPage {...page.request} />;
  return (
    <View style={styles.screen}>
      <AppHeader back options={{ headerTitle: festival.title }} />
      {festival.is_all_products_included ? (
        <FestivalAllProduct festival={festival} remainingTime={remainingTime} />
      ) : (
        <FestivalProducts page={page} />
      )}
      <DataPickerSheet
        visible={page.showFilter}
        title={t('explore.sortBy')}
        icon="Swap"
        data={SORTS}
        value={page.sort === 'new' ? 1 : 2}
        onChange={(id) => {
          // Choosing 2, for instance, sets "popularity", which value above turns back into 2 at
          // the next render.
          page.setSort(id === 1 ? 'new' : 'popularity');
          page.setShowFilter(false);
        }}
        onClose={() => page.setShowFilter(false)}
      />
    </View>
  );
}

/**
 * Takes the page from FestivalScreen instead of calling useFestival itself: a second call would
 * hold its own sort and sheet state, and a choice in the sheet would no longer reach this list.
 */
function FestivalProducts({ page }: { page: ReturnType<typeof useFestival> }) {
  const styles = useStyledTheme(createFestivalScreenStyles);
  // The empty default only satisfies the type: FestivalScreen draws this part once there is a
  // campaign.
  const { festival = {}, selectedCategory } = page;
  // While courses load the rows are emptied, so those of the former page or category don't stand
  // under the loader. The loader and a failure are drawn in the list's header, which keeps the
  // categories and the filter in reach meanwhile.
  return (
    <FlatList
      data={page.isLoadingProducts ? [] : page.products}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <ProductHorizontalItem course={item} />}
      ItemSeparatorComponent={RowDivider}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={
        <>
          <FestivalHeader festival={festival} remainingTime={page.remainingTime} />
          <View style={styles.categories}>
            <RightToLeftScroller contentStyle={styles.categoryRow}>
              {page.categories.map((category) => (
                <FestivalCategoryItem
                  key={category.id ?? 'all'}
                  category={category}
                  isActive={category.id === selectedCategory.id}
                  onTap={page.onTapCategory}
                />
              ))}
            </RightToLeftScroller>
          </View>
          <Divider />
          <FestivalFilter
            resultCount={page.totalResultCount}
            category={selectedCategory}
            sort={page.sort}
            onTap={() => page.setShowFilter(true)}
          />
          <AwaitedContent
            {...page.productsRequest}
            isLoading={page.isLoadingProducts}
            loader={<ProductHorizontalItemLoader />}
            style={styles.failure}
          />
        </>
      }
      ListFooterComponent={
        <>
          <View style={styles.pages}>
            <Pagination {...page.pager} />
          </View>
          <FestivalFooter description={festival.footer_description} type={festival.type} />
        </>
      }
    />
  );
}

/**
 * Defined outside the component to stay the same function between renders; one made anew each time
 * would have React mount every divider again.
 */
const RowDivider = () => <Divider style={{ marginHorizontal: 16 }} />;

const createFestivalScreenStyles = ({ color, shadow }: AppTheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.background },
    categories: { backgroundColor: color.background, ...shadow.shadow_md },
    categoryRow: { flexDirection: 'row-reverse' },
    failure: { flexBasis: 'auto' },
    pages: { alignItems: 'center', paddingVertical: 24 },
  });
