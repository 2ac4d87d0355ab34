import { toPersianDigits } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { AppBadge } from '#/widgets/older-kit/AppBadge';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import { EditableSheet } from '#/widgets/older-kit/sheets/EditableSheet';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { PageSpinner } from '#/widgets/PageSpinner';
import { RecycledList } from '#/widgets/RecycledList';
import { DataPickerSheet } from '#/widgets/sheets/DataPickerSheet';
import { CommentLoaders } from '../comments/CommentItemLoader';
import { EditQuestionSheet } from './EditQuestionSheet';
import { QuestionItem } from './QuestionItem';
import { questionSortItems } from './questionSortItems';
import { useQuestions } from './useQuestions';

/** The older board of a course: its questions page by page. */
export function QuestionsScreen({ route }: ScreenProps<'Questions'>) {
  const { productId } = route.params;
  const styles = useStyledTheme(createQuestionsScreenStyles);
  const { sheets, ...board } = useQuestions(productId);
  const { sheet, open, close, propsOf } = sheets;

  if (board.request.failure) return <AwaitedContent {...board.request} />;
  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <AppBadge
          title={board.sortTitle}
          color="transparent"
          textColor="zinc06"
          colorBorder="zinc04"
          iconRight="arrow-up-arrow-down"
          onPress={() => open({ kind: 'sorts' })}
        />
        {!board.request.isLoading && (
          <NativeAppText>{`${toPersianDigits(String(board.totalCount))} ${t('access.question')}`}</NativeAppText>
        )}
      </View>
      <RecycledList
        query={board.sort}
        data={board.items}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <QuestionItem
            question={item}
            productId={productId}
            onMorePress={() => open({ kind: 'options', question: item })}
            onLikeChanged={board.handleLikeChanged}
            style={styles.item}
          />
        )}
        ListEmptyComponent={board.request.isLoading ? <CommentLoaders count={15} /> : undefined}
        ListFooterComponent={
          board.isLoadingMore ? <PageSpinner size={25} style={styles.footer} /> : undefined
        }
        onEndReachedThreshold={0.2}
        onEndReached={board.loadMore}
        contentContainerStyle={styles.content}
      />
      <DataPickerSheet
        {...propsOf('sorts')}
        title={t('explore.sortBy')}
        icon="Swap"
        data={questionSortItems}
        value={board.sort}
        onChange={(sort) => {
          board.setSort(sort);
          close('sorts');
        }}
      />
      <EditableSheet
        visible={sheet?.kind === 'options'}
        editTitle={t('access.editQuestion')}
        removeTitle={t('access.deleteQuestion')}
        removeDescription={t('access.sureDelete')}
        acceptTitle={t('access.deleteQuestion')}
        rejectTitle={t('common.no')}
        acceptColor="error"
        acceptVariant="outline"
        loading={board.isRemoving}
        onEditAction={() => open({ ...sheet, kind: 'edit' })}
        onAcceptPress={() => sheet?.question && board.remove(sheet.question)}
        onCloseSheet={() => close('options')}
      />
      <EditQuestionSheet {...propsOf('edit')} question={sheet?.question} onSave={board.save} />
    </View>
  );
}

const createQuestionsScreenStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.background },
    header: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: spacing.sizeSpacing3,
      paddingHorizontal: spacing.sizeSpacing5,
    },
    content: { paddingHorizontal: spacing.sizeSpacing5, paddingBottom: 100 },
    item: { marginBottom: spacing.sizeSpacing3 },
    footer: { paddingVertical: spacing.sizeSpacing4 },
  });
