import { Icon } from '#/widgets/older-kit/Icon';
import { palette } from '#/widgets/older-kit/theme/palette';
import { Plate } from '#/widgets/Plate';

/** Dark for a question of the user's own. */
export const QuestionBadge = ({ isOwn = false }: { isOwn?: boolean }) => (
  <Plate size={24} color={isOwn ? palette.primary10 : palette.primary01} radius={6}>
    <Icon name="question" size={12} color={isOwn ? palette.white : palette.primary10} />
  </Plate>
);
