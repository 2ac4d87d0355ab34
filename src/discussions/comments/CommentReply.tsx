/*
 * Draws one reply inside the card of a comment: the author, a badge for an instructor, the short
 * date and the message. It leaves the reply's own children aside, because CommentItem hands it the
 * entries of a list that is flattened already.
 */
import { AppBadge, AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { Comment } from '#/core/records/Comment';
import { persianShortDate } from '#/core/time/persianDate';
import { limitText } from '#/editor/rendered/limitText';
import { t } from '#/texts/t';

export function CommentReply({ reply }: { reply: Comment }) {
  const styles = useStyledTheme(createCommentReplyStyles);
  // When this comes out empty, the divider goes together with the date, so no line stands beside
  // nothing.
  const date = persianShortDate(reply.created_at);

  return (
    <View style={styles.reply}>
      <View style={styles.header}>
        <AppText variant="Title_xsm" color="secondary" numberOfLines={1} style={styles.name}>
          {reply.name}
        </AppText>
        {reply.role === 'instructor' && <AppBadge label={t('course.instructor')} size="xsm" />}
        {!!date && (
          <>
            <View style={styles.divider} />
            <AppText variant="Body_xxsm" color="tertiary">
              {date}
            </AppText>
          </>
        )}
      </View>
      <AppText variant="Body_sm">{limitText(reply.message)}</AppText>
    </View>
  );
}

/**
 * Of the header's parts only the name is set to shrink, and it keeps to one line, so a long one is
 * cut before it pushes out the badge and the date.
 */
const createCommentReplyStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    reply: {
      gap: spacing.sds_10,
      padding: 14,
      borderRightWidth: border.border_size_2,
      borderColor: color.border.default,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.secondary,
    },
    header: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    name: { flexShrink: 1 },
    divider: { width: border.border_size_1, height: 16, backgroundColor: color.border.default },
  });
