/*
 * Draws a comment as a card: a header with the author, the date and perhaps a reply button, then
 * the message and the replies. The tree of replies is flattened first, so an answer to an answer
 * stands at the same indent as the one before it. A press on the reply button passes the comment's
 * id up to whoever shows the card; nothing is sent from here.
 */
import { AppText, Icon, IconButton, type Theme, useStyledTheme } from 'design-system';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Comment } from '#/core/records/Comment';
import { persianDate } from '#/core/time/persianDate';
import { limitText } from '#/editor/rendered/limitText';
import { t } from '#/texts/t';
import { Plate } from '#/widgets/Plate';
import { useDrawnSoFar } from '#/widgets/useDrawnSoFar';
import { CommentReply } from './CommentReply';
import { createCommentCard } from './createCommentCard';
import { flattenReplies } from './flattenReplies';

interface CommentItemProps {
  comment: Comment;
  /** Offers to reply; the replies themselves can't be answered. */
  showReplay?: boolean;
  /**
   * Gets the id of the comment itself, not of a reply under it. Without this handler a press does
   * nothing.
   */
  onReplyClick?: (commentId: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** What someone wrote about a course, with all replies under it. */
export function CommentItem({ comment, showReplay, onReplyClick, style }: CommentItemProps) {
  const styles = useStyledTheme(createCommentItemStyles);
  const date = persianDate(comment.created_at);
  const replies = flattenReplies(comment);
  // Only the first drawnCount replies are drawn. As flattenReplies puts a reply before those to
  // it, a cut at any point can't show an answer without the reply that it belongs to.
  const drawnCount = useDrawnSoFar(replies.length);

  return (
    <View style={[styles.card, style]}>
      <View style={styles.header}>
        <Plate size={32} color="brandLight">
          <Icon name="Profile" size={20} color="tertiary" />
        </Plate>
        <View style={styles.author}>
          <AppText variant="Title_xsm" color="secondary">
            {comment.name}
          </AppText>
          {!!date && (
            <AppText variant="Body_xxsm" color="tertiary">
              {date}
            </AppText>
          )}
        </View>
        {showReplay && (
          <IconButton
            icon="ReplyShareLeft1"
            accessibilityLabel={t('product.answerToComment')}
            onPress={() => onReplyClick?.(comment.id)}
            style={styles.replyButton}
          />
        )}
      </View>
      <AppText variant="Body_sm">{limitText(comment.message)}</AppText>
      {replies.slice(0, drawnCount).map((reply) => (
        <CommentReply key={reply.id} reply={reply} />
      ))}
    </View>
  );
}

/**
 * The header runs in reverse: the picture comes first in the code and stands at the right in a
 * left-to-right layout, with the reply button at the left end.
 */
const createCommentItemStyles = (theme: Theme) =>
  StyleSheet.create({
    card: createCommentCard(theme),
    header: { flexDirection: 'row-reverse', alignItems: 'center', gap: theme.spacing.sds_8 },
    author: { flex: 1 },
    // Its icon ends where the text does.
    replyButton: { marginLeft: -theme.spacing.sds_10 },
  });
