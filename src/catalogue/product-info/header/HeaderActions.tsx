import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FavoriteButton } from '../../favorites/FavoriteButton';
import type { HeaderContentProps } from './HeaderContent';
import { ShareButton } from './ShareButton';

interface HeaderActionsProps extends HeaderContentProps {
  style?: StyleProp<ViewStyle>;
}

export function HeaderActions({ course, onMutate, style }: HeaderActionsProps) {
  const { product, user } = course;
  return (
    <View style={[styles.row, style]}>
      <ShareButton product={product} buttonProps={{ size: 'sm', customColor: 'primary' }} />
      <FavoriteButton
        productId={product.id}
        defaultState={user.is_favorite}
        onSuccess={(is_favorite) => onMutate({ ...course, user: { ...user, is_favorite } })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The glyphs, not their empty boxes, stand at the edge of the text.
  row: { flexDirection: 'row', gap: 4, marginHorizontal: -8 },
});
