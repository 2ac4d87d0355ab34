import { FlashList } from '@shopify/flash-list';
import { AppButton, AppText, Spinner, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { createLoaderItems } from '#/core/product/placeholderItems';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';
import { palette } from '#/widgets/theme/palette';
import { RegisterSurveySheet } from '../survey/RegisterSurveySheet';
import { CommentItem } from './CommentItem';
import { CommentItemLoader } from './CommentItemLoader';
import { CommentsSummary } from './CommentsSummary';
import { EmptyCommentsPicture } from './EmptyCommentsPicture';
import { LeaveCommentSheet } from './LeaveCommentSheet';
import { useComments } from './useComments';
import { useReplySheet } from './useReplySheet';

/** All comments on a course. */
export function CommentsScreen({ route: { params } }: ScreenProps<'Comments'>) {
  const { productId, productRate, isOwn = false } = params;
  const styles = useStyledTheme(createCommentsScreenStyles);
  const { comments, total, isLoading, isLoadingMore, loadMore, openSurvey, survey } =
    useComments(params);
  const { reply, replySheet } = useReplySheet(productId);

  return (
    <View style={styles.screen}>
      <AppHeader
        back
        options={{ headerTitle: t('product.comments') }}
        leftComponent={
          isOwn && comments.length > 0
            ? () => (
                <AppButton
                  title={t('access.registerSurvey')}
                  iconRight="Messages"
                  onPress={openSurvey}
                />
              )
            : undefined
        }
      />
      <FlashList
        data={comments}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <CommentItem comment={item} showReplay={isOwn} onReplyClick={reply} />
        )}
        contentContainerStyle={styles.content}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          <View style={styles.summary}>
            <CommentsSummary total={total} productRate={productRate} />
          </View>
        }
        ListEmptyComponent={
          isLoading ? (
            <View style={styles.loaders}>
              {createLoaderItems(15).map(({ id }) => (
                <CommentItemLoader key={id} />
              ))}
            </View>
          ) : (
            <View style={styles.empty}>
              <EmptyCommentsPicture />
              <AppText variant="Title_md_medium">{t('access.emptyComment')}</AppText>
              <AppButton
                title={t('access.registerSurvey')}
                size="lg"
                width="full"
                iconRight="Messages"
                onPress={openSurvey}
              />
            </View>
          )
        }
        ListFooterComponent={
          isLoadingMore ? <Spinner size={25} color={palette.primary06} /> : undefined
        }
        onEndReachedThreshold={0.2}
        onEndReached={loadMore}
      />
      <LeaveCommentSheet {...replySheet} />
      <RegisterSurveySheet {...survey} />
    </View>
  );
}

const Gap = () => <View style={{ height: 12 }} />;

const createCommentsScreenStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.canvas.primary },
    content: {
      paddingTop: spacing.sds_24,
      paddingHorizontal: spacing.sds_20,
      paddingBottom: 200,
    },
    summary: { marginBottom: spacing.sds_12 },
    loaders: { gap: spacing.sds_12 },
    empty: { alignItems: 'center', gap: spacing.sds_16, marginTop: 100 },
  });
