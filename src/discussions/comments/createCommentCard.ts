import type { Theme } from 'design-system';
import type { ViewStyle } from 'react-native';

/** The frame that a comment shares with its skeleton. */
export const createCommentCard = ({ border, color, radius, spacing }: Theme): ViewStyle => ({
  gap: spacing.sds_12,
  padding: spacing.sds_20,
  borderWidth: border.border_size_1,
  borderColor: color.border.default,
  borderRadius: radius.rounded12,
  backgroundColor: color.bg.primary,
});
