import { IconButton } from 'design-system';
import { StyleSheet } from 'react-native';
import { t } from '#/texts/t';
import { type FavoriteEvents, useFavorite } from './useFavorite';

interface FavoriteButtonProps extends FavoriteEvents {
  productId: number;
  /** What the course's record says. */
  defaultState?: boolean;
  /** Puts it in the top right corner of a course's picture. */
  isOnPicture?: boolean;
}

/** The bookmark of a course. In a recycled row it needs the course's id as its key. */
export function FavoriteButton({
  productId,
  defaultState = false,
  isOnPicture = false,
  ...events
}: FavoriteButtonProps) {
  const { isFavorite, isRunning, toggle } = useFavorite(productId, defaultState, events);
  // The plate on a picture is white in both modes.
  const restColor = isOnPicture ? 'alwaysBlack' : 'primary';
  const look = isFavorite
    ? ({ icon: 'BookmarkFill', customColor: 'brand' } as const)
    : ({ icon: 'Bookmark', customColor: restColor } as const);

  return (
    <IconButton
      {...look}
      size="sm"
      inProgress={isRunning}
      selected={isFavorite}
      accessibilityLabel={t('profile.favorite')}
      onPress={toggle}
      style={isOnPicture && styles.onPicture}
    />
  );
}

const styles = StyleSheet.create({
  onPicture: {
    position: 'absolute',
    top: 4,
    right: 4,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
});
