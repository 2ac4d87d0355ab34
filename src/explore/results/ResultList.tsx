/*
 * Frames a page of results of any type: a line with the search term and the total above, the rows,
 * and the pagination below. The caller supplies the rows' renderer and placeholder, and
 * useExploreResults the request, query and pager. Loading, failure and an empty result all run
 * through the list's empty component, where AwaitedContent chooses between them.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { usePageTitle } from 'design-system/foundation';
import type { ComponentProps, ComponentType, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ExploreSearchQuery } from '#/core/api/exploreApi';
import { createLoaderItems } from '#/core/product/placeholderItems';
import type { AwaitedRequest } from '#/core/requests/useAwaited';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { Pagination } from '#/widgets/older-kit/Pagination';
import { ExploreEmptyState } from './ExploreEmptyState';
import { RowList } from './RowList';

interface ResultListProps<Item> {
  items: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  Loader: ComponentType;
  request: Pick<AwaitedRequest, 'isLoading' | 'failure' | 'reload'>;
  /**
   * The filter that the shown page was requested with; its term is the one named above the rows.
   */
  query: ExploreSearchQuery;
  /** How many there are on all pages, in words. */
  countText: string;
  pager: ComponentProps<typeof Pagination>;
}

/** A page of results under what was searched for, and the way to the other pages. */
export function ResultList<Item extends { id: number }>({
  items,
  renderItem,
  Loader,
  request,
  query,
  countText,
  pager,
}: ResultListProps<Item>) {
  const styles = useStyledTheme(createResultListStyles);

  const { isLoading } = request;
  // The page has no other title.
  const title = usePageTitle(!isLoading);
  // The head stays away when the request is over and there are no rows, so no count stands above
  // the empty state or a failure. While loading it does show.
  const hasRows = !isLoading && items.length > 0;
  // While loading, the list is given no data even if items still holds the rows of the page
  // before. Only an empty list draws ListEmptyComponent, and with it the fifteen placeholders.
  return (
    <RowList
      query={query}
      data={isLoading ? [] : items}
      renderItem={({ item }) => renderItem(item)}
      ListHeaderComponent={
        isLoading || hasRows ? (
          <View style={styles.head}>
            {!!query.term && (
              <AppText variant="Body_sm" color="secondary" numberOfLines={1} style={styles.term}>
                {t('explore.resultIn')} {query.term}
              </AppText>
            )}
            <AppText {...title} variant="Body_sm" color="secondary" style={styles.count}>
              {countText}
            </AppText>
          </View>
        ) : undefined
      }
      ListEmptyComponent={
        <AwaitedContent
          {...request}
          loader={createLoaderItems(15).map(({ id }) => <Loader key={id} />)}
        >
          <ExploreEmptyState />
        </AwaitedContent>
      }
      ListFooterComponent={
        // Also on a page that has run empty: it is the way to the others.
        <Pagination {...pager} style={styles.pages} />
      }
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * With flexGrow the content fills the list's height even when there is little of it. In the head
 * the term may shrink and is cut to one line, while the count keeps its full width.
 */
const createResultListStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1 },
    head: {
      flexDirection: 'row-reverse',
      justifyContent: 'space-between',
      gap: spacing.sds_12,
      paddingHorizontal: spacing.sds_16,
    },
    term: { flexShrink: 1 },
    count: { flexShrink: 0 },
    pages: { marginVertical: spacing.sds_24, alignSelf: 'center' },
  });
