import { AppButton } from 'design-system';
import { StyleSheet } from 'react-native';
import type { Question } from '#/core/records/Question';
import { useAction } from '#/core/requests/useAction';
import { likeLabelOf } from './likes';

interface LikeButtonProps {
  post: Question;
  onLikePress: (post: Question) => Promise<void>;
}

/** How many like a question or a reply, and whether the user does. */
export function LikeButton({ post, onLikePress }: LikeButtonProps) {
  const { run, isRunning } = useAction(() => onLikePress(post));
  const isLiked = post.isLikedByCurrentUser;
  return (
    <AppButton
      appearance="text"
      title={String(post.likes_count ?? 0)}
      accessibilityLabel={likeLabelOf(post)}
      iconRight={isLiked ? 'Thumblike5Fill' : 'Thumblike4'}
      variant={isLiked ? 'success' : 'neutral'}
      inProgress={isRunning}
      disabled={post.isUserQuestion}
      onPress={run}
      style={isRunning && styles.running}
    />
  );
}

const SPINNER_WIDTH = 11;

const styles = StyleSheet.create({
  // The spinner stands in the margin: what is beside the button keeps its place.
  running: { marginLeft: -SPINNER_WIDTH },
});
