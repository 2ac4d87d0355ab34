/*
 * Shows the whole list of comments on a course, with a summary above it and sheets for a reply and
 * for a survey. useCommentsScreen supplies the items, the state of their request, the loading of
 * more and the props of the survey sheet. useReplySheet ties the reply button of a comment to the
 * reply sheet. A failure takes the place of the list, while loading and emptiness show inside it.
 */
import { FlashList } from '@shopify/flash-list';
import { AppButton, Spinner, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { palette } from '#/widgets/older-kit/theme/palette';
import { RowGap } from '#/widgets/RowGap';
import { RegisterSurveySheet } from '../survey/RegisterSurveySheet';
import { CommentItem } from './CommentItem';
import { CommentLoaders } from './CommentItemLoader';
import { CommentsSummary } from './CommentsSummary';
import { EmptyComments } from './EmptyComments';
import { LeaveCommentSheet } from './LeaveCommentSheet';
import { useCommentsScreen } from './useCommentsScreen';
import { useReplySheet } from './useReplySheet';

/** All comments on a course. */
export function CommentsScreen({ route: { params } }: ScreenProps<'Comments'>) {
  // Without isOwn in the route, the survey button in the header and the reply buttons on the
  // comments are left out.
  const { productId, productRate, isOwn = false } = params;
  const styles = useStyledTheme(createCommentsScreenStyles);
  const list = useCommentsScreen(params);
  // Both come from one call: reply gets the id of the pressed comment, and the sheet is spread
  // with the state that goes with it.
  const { reply, replySheet } = useReplySheet(productId);

  // The header's button waits for at least one comment, as the empty list brings its own button
  // for the same survey. An empty list may also be one that is still loading, so isLoading is
  // asked before the invitation shows. More is loaded once the end is within a fifth of the
  // visible height. Both sheets stand outside the choice between failure and list, so that one
  // which is open stays mounted when the list gives way.
  return (
    <View style={styles.screen}>
      <AppHeader
        back
        options={{ headerTitle: t('product.comments') }}
        leftComponent={
          isOwn && list.items.length > 0
            ? () => (
                <AppButton
                  title={t('access.registerSurvey')}
                  iconRight="Messages"
                  onPress={list.openSurvey}
                />
              )
            : undefined
        }
      />
      {list.request.failure ? (
        <AwaitedContent {...list.request} />
      ) : (
        <FlashList
          // Comments may hold nothing to press, by which keys would come to scroll them.
          tabIndex={0}
          data={list.items}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <CommentItem comment={item} showReplay={isOwn} onReplyClick={reply} />
          )}
          ItemSeparatorComponent={RowGap}
          ListHeaderComponent={
            <CommentsSummary
              total={list.totalCount}
              productRate={productRate}
              style={styles.summary}
            />
          }
          ListEmptyComponent={
            list.request.isLoading ? (
              <CommentLoaders count={15} />
            ) : (
              <EmptyComments onRegisterSurvey={list.openSurvey} />
            )
          }
          ListFooterComponent={
            list.isLoadingMore ? (
              <View style={styles.footer}>
                <Spinner size={25} color={palette.primary06} />
              </View>
            ) : undefined
          }
          onEndReachedThreshold={0.2}
          onEndReached={list.loadMore}
          contentContainerStyle={styles.content}
        />
      )}
      <LeaveCommentSheet {...replySheet} />
      <RegisterSurveySheet {...list.survey} />
    </View>
  );
}

/**
 * The padding belongs to the list's content, so it scrolls along with the comments; the 200 at the
 * bottom lets the last one be pulled well up the screen.
 */
const createCommentsScreenStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.canvas.primary },
    content: {
      paddingTop: spacing.sds_24,
      paddingHorizontal: spacing.sds_20,
      paddingBottom: 200,
    },
    summary: { marginBottom: spacing.sds_12 },
    footer: { alignItems: 'center', marginTop: spacing.sds_24 },
  });
