/*
 * Shows the bookmarked courses with a search field, and asks before one is removed. All state
 * comes from one `useFavoritesScreen` call and is passed down to the list. A press on a row's
 * bookmark sets `selectedItem`, which opens the confirmation sheet; accepting it starts the
 * removal, and `deletingId` then marks the row as busy.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { SearchPicture } from '#/widgets/pictures/SearchPicture';
import { RecycledList } from '#/widgets/RecycledList';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { SearchInput } from '#/widgets/SearchInput';
import { ConfirmationSheet } from '#/widgets/sheets/ConfirmationSheet';
import { FavoritesPicture } from '../pictures/FavoritesPicture';
import { FavoriteListItem } from './FavoriteListItem';
import { useFavoritesScreen } from './useFavoritesScreen';

/** The courses that the user bookmarked. */
export function FavoritesScreen() {
  // Called once and handed to `Favorites`; a second call there would have its own search text and
  // selection.
  const page = useFavoritesScreen();

  // `hasFavorites` looks at the unfiltered list. A search without a hit therefore stays in
  // `Favorites` with its input, and the other branch is for loading, failure and no bookmarks at
  // all. The sheet stands outside both, so it stays mounted when the last bookmark goes.
  return (
    <>
      <ScreenHeader title={t('profile.myFavorites')} onBackPress={page.onGoBack} />
      {page.hasFavorites ? (
        <Favorites page={page} />
      ) : (
        <AwaitedContent {...page.request}>
          <PagePlaceholder
            image={<FavoritesPicture />}
            title={t('profile.emptyFavoriteTitle')}
            description={t('profile.emptyFavoriteDescription')}
          />
        </AwaitedContent>
      )}
      <ConfirmationSheet
        visible={page.selectedItem !== undefined}
        title={t('profile.removeFavoriteTitle')}
        description={t('profile.removeFavoriteDesc', { title: page.selectedItem?.title ?? '' })}
        acceptButton={{
          title: t('profile.removeFavoriteConfirm'),
          inProgress: page.deletingId !== null,
          onPress: page.onConfirmRemove,
        }}
        rejectButton={{
          title: t('common.no'),
          appearance: 'outline',
          onPress: page.onCloseRemoveSheet,
        }}
      />
    </>
  );
}

function Favorites({ page }: { page: ReturnType<typeof useFavoritesScreen> }) {
  const styles = useStyledTheme(createFavoritesScreenStyles);
  // `deletingId` is not part of `data`, so it goes in as `extraData` to have the rows drawn again
  // when it changes. With `handled`, a tap on a row's button works while the keyboard is open
  // instead of just closing it.
  return (
    <>
      <SearchInput
        value={page.searchQuery}
        onChangeText={page.setSearchQuery}
        placeholder={t('profile.favoritesSearchPlaceholder')}
        style={styles.search}
      />
      <RecycledList
        query={page.searchQuery}
        data={page.filteredFavorites}
        keyExtractor={({ id }) => String(id)}
        extraData={page.deletingId}
        renderItem={({ item }) => (
          <FavoriteListItem
            item={item}
            isDeleting={item.id === page.deletingId}
            onFavoritePress={page.onFavoritePress}
          />
        )}
        ItemSeparatorComponent={Divider}
        ListEmptyComponent={
          <PagePlaceholder
            image={<SearchPicture />}
            title={t('profile.favoritesSearchNoResult')}
            style={styles.noResult}
          />
        }
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
    </>
  );
}

/**
 * Defined at module level to keep one component identity; made inside a render, it would be a new
 * type each time and its views would be mounted again.
 */
const Divider = () => <View style={useStyledTheme(createFavoritesScreenStyles).divider} />;

const createFavoritesScreenStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    search: { margin: spacing.sds_16, marginBottom: spacing.sds_4 },
    list: { paddingHorizontal: spacing.sds_16, paddingBottom: spacing.sds_24 },
    divider: { height: 1, backgroundColor: color.border.divider },
    noResult: { paddingTop: spacing.sds_32 },
  });
