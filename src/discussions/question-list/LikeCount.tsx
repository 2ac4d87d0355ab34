import { Spinner } from 'design-system';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Question } from '#/core/records/Question';
import { useAction } from '#/core/requests/useAction';
import { Icon } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import { useTheme } from '#/widgets/older-kit/theme/useTheme';
import { likeLabelOf, switchLike } from '../questions/likes';

interface LikeCountProps {
  post: Question;
  productId: number | string;
  /** Its like has turned. */
  onLikeChanged: (id: number) => void;
  showsProgress?: boolean;
}

export function LikeCount({ post, productId, onLikeChanged, showsProgress }: LikeCountProps) {
  const { color } = useTheme();
  const { run, isRunning } = useAction(async () => {
    if (await switchLike(productId, post)) onLikeChanged(post.id);
  });

  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={likeLabelOf(post)}
        hitSlop={12}
        disabled={isRunning}
        onPress={run}
      >
        {isRunning && showsProgress ? (
          <Spinner size={16} color={color.text.icon} />
        ) : (
          <Icon name="thumbs-up" type={post.isLikedByCurrentUser ? 'solid' : 'regular'} size={16} />
        )}
      </TouchableOpacity>
      <NativeAppText forcePersianNumbers>{post.likes_count}</NativeAppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
