/*
 * Fills the app header of a free course with its title, a way back, and buttons to share the
 * course and to bookmark it.
 */
import { StyleSheet, View } from 'react-native';
import { ShareButton } from '#/catalogue/course/ShareButton';
import { FavoriteButton } from '#/catalogue/favorites/FavoriteButton';
import { useAuth } from '#/core/auth/useAuth';
import type { Product } from '#/core/records/Product';
import { AppHeader } from '#/widgets/AppHeader';

interface HeaderProps {
  product: Product;
  /**
   * Undefined when there is no user record. It is handed to the bookmark as its defaultState.
   */
  isFavorite?: boolean;
}

export function Header({ product, isFavorite }: HeaderProps) {
  // Guests get the share button alone.
  const { isLoggedIn } = useAuth();
  return (
    <AppHeader
      back
      textAlign="right"
      options={{ headerTitle: product.title }}
      leftComponent={() => (
        <View style={styles.row}>
          {isLoggedIn && (
            <FavoriteButton
              productId={product.id}
              defaultState={isFavorite}
              // The bookmark itself shows it.
              onSuccess={() => {}}
            />
          )}
          <ShareButton product={product} buttonProps={{ size: 'sm', customColor: 'primary' }} />
        </View>
      )}
    />
  );
}

/**
 * In a reversed row the main axis ends at the left, so flex-end packs the buttons there, with the
 * bookmark to the right of the share button.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', justifyContent: 'flex-end', gap: 4 },
});
