/*
 * Shows the first comments within the course page, under a heading and the summary, with a button
 * that leads to all of them. useCommentsTab supplies the comments, the state of their request and
 * whether there are more; useReplySheet serves the reply buttons and the sheet at the end. The
 * comments are mapped into plain views, not into a list that scrolls by itself.
 */
import { AppButton, AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { CommentItem } from './CommentItem';
import { CommentLoaders } from './CommentItemLoader';
import { CommentsPicture } from './CommentsPicture';
import { CommentsSummary } from './CommentsSummary';
import { LeaveCommentSheet } from './LeaveCommentSheet';
import { type CommentsTabProps, useCommentsTab } from './useCommentsTab';
import { useReplySheet } from './useReplySheet';

/** The first comments on a course, as a part of its page. */
export function CommentsTab(props: CommentsTabProps) {
  // isBuy decides whether the comments offer a reply, as isOwn does on the screen with all
  // comments.
  const { productId, productRate, ratingTotal, isBuy } = props;
  const styles = useStyledTheme(createCommentsTabStyles);
  const { comments, request, total, hasMore, openAll } = useCommentsTab(props);
  const { reply, replySheet } = useReplySheet(productId);

  // The awaited content stands after the comments and not in their place, so comments that are
  // there stay while the request is loading or has failed.
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <CommentsPicture />
        <AppText role="heading" variant="Headline_sm">
          {t('product.userCommentsTitle')}
        </AppText>
      </View>
      <CommentsSummary total={total} productRate={productRate} ratingTotal={ratingTotal} />
      <View style={styles.comments}>
        {comments.map((comment) => (
          <CommentItem key={comment.id} comment={comment} showReplay={isBuy} onReplyClick={reply} />
        ))}
        <AwaitedContent {...request} loader={<CommentLoaders count={5} />} />
      </View>
      {hasMore && (
        <AppButton
          title={t('product.viewAllComments')}
          appearance="textAction"
          size="lg"
          iconLeft="ArrowLeft2"
          onPress={openAll}
        />
      )}
      <LeaveCommentSheet {...replySheet} />
    </View>
  );
}

/**
 * Through flexGrow the section can fill a container taller than its comments, so that its
 * background reaches the end.
 */
const createCommentsTabStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    section: {
      flexGrow: 1,
      gap: spacing.sds_8,
      paddingTop: spacing.sds_24,
      paddingHorizontal: spacing.sds_16,
      paddingBottom: spacing.sds_48,
      backgroundColor: color.canvas.primary,
    },
    title: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    comments: { gap: spacing.sds_12 },
  });
