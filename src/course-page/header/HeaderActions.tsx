import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ShareButton } from '#/catalogue/course/ShareButton';
import { FavoriteButton } from '#/catalogue/favorites/FavoriteButton';
import type { Course } from '#/core/records/Course';

export interface HeaderContentProps {
  course: Course;
  /** Takes the course as the user has changed it. */
  onMutate: (course: Course) => void;
}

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
