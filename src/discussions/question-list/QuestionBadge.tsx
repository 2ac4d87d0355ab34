import { StyleSheet, View } from 'react-native';
import { Icon } from '#/widgets/older-kit/Icon';
import { palette } from '#/widgets/older-kit/theme/palette';

/** Dark for a question of the user's own. */
export const QuestionBadge = ({ isOwn = false }: { isOwn?: boolean }) => (
  <View style={[styles.badge, isOwn && styles.own]}>
    <Icon name="question" size={12} color={isOwn ? palette.white : palette.primary10} />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 6,
    backgroundColor: palette.primary01,
  },
  own: { backgroundColor: palette.primary10 },
});
