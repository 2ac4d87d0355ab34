/*
 * Lays out the order history: header, search and sorting, the list with its page numbers, and the
 * sheet for sorting. All state comes from a single `useOrdersHistory` call, whose result is handed
 * down to the body, so that controls and list speak of the same request. A search, a sort or a
 * page chosen here changes what is wanted, and the hook brings the orders for it.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { DelayedSearchInput } from '#/widgets/DelayedSearchInput';
import { Pagination } from '#/widgets/older-kit/Pagination';
import { PageSpinner } from '#/widgets/PageSpinner';
import { RecycledList } from '#/widgets/RecycledList';
import { RowGap } from '#/widgets/RowGap';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { OrderListItem } from './OrderListItem';
import { OrderSortButton } from './OrderSortButton';
import { OrderSortSheet } from './OrderSortSheet';
import { OrdersEmptyState } from './OrdersEmptyState';
import { OrdersSearchEmptyState } from './OrdersSearchEmptyState';
import { useOrdersHistory } from './useOrdersHistory';

/** Every purchase that the user ever began, page by page. */
export function OrdersHistoryScreen() {
  const styles = useStyledTheme(createOrdersHistoryScreenStyles);
  const history = useOrdersHistory();

  // The controls disappear only once the account is known to be empty. They stay while a page
  // loads and when a search finds nothing, so the user can still change the search that led there.
  return (
    <>
      <ScreenHeader title={t('profile.orders')} onBackPress={history.goBack} />
      {!history.isAccountEmpty && (
        <View style={styles.controls}>
          <DelayedSearchInput
            placeholder={t('profile.ordersSearchPlaceholder')}
            onSearch={history.search}
            style={styles.search}
          />
          <OrderSortButton
            sortKey={history.wanted.sortKey}
            onPress={() => history.setIsSortSheetOpen(true)}
          />
        </View>
      )}
      <OrdersBody history={history} />
      <OrderSortSheet
        visible={history.isSortSheetOpen}
        selectedSort={history.wanted.sortKey}
        onClose={() => history.setIsSortSheetOpen(false)}
        onSelect={history.sort}
      />
    </>
  );
}

/**
 * Calling `useOrdersHistory` here again would create a second, separate state; hence the prop.
 */
function OrdersBody({ history }: { history: ReturnType<typeof useOrdersHistory> }) {
  const styles = useStyledTheme(createOrdersHistoryScreenStyles);
  // The order of these checks matters. A page on its way shows the spinner before anything else is
  // considered.
  if (history.isPageLoading) return <PageSpinner />;
  // Nothing has been loaded and no page is loading, so the request's own state decides what is
  // shown.
  if (!history.loaded) return <AwaitedContent {...history.request} />;
  // An empty account has a count of 0 as well, so it must be caught before the next check, which
  // would call it a search without result.
  if (history.isAccountEmpty) return <OrdersEmptyState />;
  if (history.totalCount === 0) return <OrdersSearchEmptyState />;
  // The orders themselves don't change when a repayment begins or ends. `extraData` carries the id
  // being repaid, so that the list knows to draw its rows again and the right button shows
  // progress.
  return (
    <RecycledList
      query={history.wanted}
      data={history.orders}
      keyExtractor={({ id }) => String(id)}
      extraData={history.repayingId}
      renderItem={({ item }) => (
        <OrderListItem
          order={item}
          repaying={item.id === history.repayingId}
          onDetailsPress={history.openOrder}
          onRepayPress={history.repay}
        />
      )}
      ItemSeparatorComponent={RowGap}
      ListFooterComponent={
        <View style={styles.pages}>
          <Pagination {...history.pager} />
        </View>
      }
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
    />
  );
}

const createOrdersHistoryScreenStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    controls: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_12,
    },
    search: { flex: 1 },
    list: { paddingHorizontal: spacing.sds_16, paddingBottom: spacing.sds_24 },
    pages: { alignItems: 'center', marginTop: spacing.sds_24 },
  });
