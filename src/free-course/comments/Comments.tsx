/*
 * Shows the comment section of a free course: a heading, a rating summary, a way to write, the
 * comments themselves and a link to the rest. useComments holds the list and the actions, and this
 * component only arranges them. Signing in changes just the middle part, where guests find a
 * prompt in place of the write button; the summary and the list do not depend on it. The survey
 * sheet is mounted for guests, too, and takes its props from the hook.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { Product } from '#/core/records/Product';
import { CommentItem } from '#/discussions/comments/CommentItem';
import { CommentsPicture } from '#/discussions/comments/CommentsPicture';
import { CommentsSummary } from '#/discussions/comments/CommentsSummary';
import { RegisterSurveySheet } from '#/discussions/survey/RegisterSurveySheet';
import { t } from '#/texts/t';
import { WideButton } from '#/widgets/WideButton';
import { SignInPrompt } from '../SignInPrompt';
import { useComments } from './useComments';

interface CommentsProps {
  /**
   * Supplies the total and the average for the summary and is passed to useComments for the list.
   */
  product: Product;
  /** The user's own rating. */
  ownRate?: number;
}

/** What others say of the course, and the way to say something, too. */
export function Comments({ product, ownRate }: CommentsProps) {
  const styles = useStyledTheme(createCommentsStyles);
  // ownRate is not drawn here; it only passes through to the hook. survey is spread whole onto
  // RegisterSurveySheet, so its shape has to match that sheet's props.
  const { isLoggedIn, comments, hasMore, openAll, write, survey } = useComments(product, ownRate);
  // A missing count is taken as 0, which hides the summary. The count comes from the product and
  // the list from the hook, so the two can differ for a while: with a count of 12 the summary
  // shows even before any comment has arrived.
  const { commentCount = 0, rating } = product;

  return (
    <View style={styles.block}>
      <View style={styles.title}>
        <CommentsPicture />
        <AppText role="heading" variant="Headline_sm">
          {t('freeCourse.userComments')}
        </AppText>
      </View>
      {commentCount > 0 && (
        <CommentsSummary
          total={commentCount}
          productRate={rating?.rate}
          ratingText={t('freeCourse.averageRateOfUsers')}
        />
      )}
      {isLoggedIn ? (
        <>
          <AppText variant="Body_sm" color="secondary" textAlign="center">
            {t('freeCourse.submitCommentDesc')}
          </AppText>
          <WideButton
            title={t('freeCourse.submitComment')}
            appearance="outline"
            iconRight="Plus"
            onPress={write}
          />
        </>
      ) : (
        <View style={styles.guestBox}>
          <SignInPrompt text={t('freeCourse.firstLoginToComment')} />
        </View>
      )}
      {comments.map((comment) => (
        <CommentItem key={comment.id} comment={comment} />
      ))}
      {hasMore && (
        <WideButton
          title={t('freeCourse.viewAllComments')}
          appearance="textAction"
          iconLeft="ArrowLeft2"
          onPress={openAll}
        />
      )}
      <RegisterSurveySheet {...survey} />
    </View>
  );
}

/**
 * The block brings its own padding and background, so the page should not wrap it in more.
 * guestBox uses a second background colour to set the sign-in prompt apart from the section around
 * it.
 */
const createCommentsStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    block: {
      gap: spacing.sds_12,
      paddingHorizontal: spacing.sds_20,
      paddingVertical: spacing.sds_24,
      backgroundColor: color.canvas.primary,
    },
    title: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    guestBox: {
      gap: spacing.sds_12,
      padding: spacing.sds_12,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.primary,
    },
  });
