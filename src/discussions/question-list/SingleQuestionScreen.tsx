import { commonStyles } from 'design-system';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { RenderQuillHtml } from '#/editor/rendered/RenderQuillHtml';
import { TextEditorSheet } from '#/editor/TextEditorSheet';
import { t } from '#/texts/t';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { Icon } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import { BottomSheetLayout } from '#/widgets/older-kit/sheets/BottomSheetLayout';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { ConfirmationSheet } from '#/widgets/sheets/ConfirmationSheet';
import { useDrawnSoFar } from '#/widgets/useDrawnSoFar';
import { canBeEdited } from '../questions/posts';
import { authorOf } from './authorOf';
import { EditQuestionSheet } from './EditQuestionSheet';
import { LikeCount } from './LikeCount';
import { QuestionBadge } from './QuestionBadge';
import { RenderChildComment } from './RenderChildComment';
import { useSingleQuestion } from './useSingleQuestion';

/** A question of the older board with all its replies. */
export function SingleQuestionScreen({ route: { params } }: ScreenProps<'SingleQuestion'>) {
  const { productId } = params;
  const styles = useStyledTheme(createSingleQuestionStyles);
  const { question, replies, sheet, openSheet, closeSheet, ...page } = useSingleQuestion(params);
  const drawnCount = useDrawnSoFar(replies.length);
  const deletedId = sheet?.kind === 'delete' ? sheet.id : undefined;
  const isOwnDeleted = deletedId === question.id;

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.question}>
        <View style={styles.row}>
          <QuestionBadge />
          <View style={commonStyles.flex1}>
            <RenderQuillHtml html={question.content} />
          </View>
          {canBeEdited(question) && (
            <TouchableOpacity
              accessibilityRole="button"
              aria-label={t('access.qaTab.options')}
              hitSlop={12}
              onPress={() => openSheet({ kind: 'options' })}
            >
              <Icon name="ellipsis-vertical" />
            </TouchableOpacity>
          )}
        </View>
        <View style={styles.info}>
          <NativeAppText numberOfLines={1} style={commonStyles.flex1}>
            {authorOf(question)}
          </NativeAppText>
          <LikeCount post={question} productId={productId} onLikeChanged={page.handleLikeChanged} />
          <AppButton
            variant="text"
            title={t('access.answer')}
            iconRight="reply"
            onPress={() => openSheet({ kind: 'reply' })}
          />
        </View>
      </View>
      {replies.length > 0 && (
        <View style={styles.replies}>
          {replies.slice(0, drawnCount).map((reply, index) => (
            <RenderChildComment
              key={reply.id}
              question={reply}
              productId={productId}
              lastItem={index === replies.length - 1}
              onLikeChanged={page.handleLikeChanged}
              onDeletePress={(id) => openSheet({ kind: 'delete', id })}
            />
          ))}
        </View>
      )}
      <TextEditorSheet
        visible={sheet?.kind === 'reply'}
        purpose={`answer to ${question.id}`}
        title={t('access.replyQuestion')}
        buttonTitle={t('common.send')}
        placeholder={t('product.writeComment')}
        onSubmit={page.sendReply}
        onClose={() => closeSheet('reply')}
      />
      <BottomSheetLayout
        visible={sheet?.kind === 'options'}
        label={t('access.qaTab.options')}
        onDropBackPress={() => closeSheet('options')}
      >
        <AppButton
          title={t('access.editQuestion')}
          iconRight="pen"
          color="secondary"
          variant="text"
          width="full"
          onPress={() => openSheet({ kind: 'edit' })}
        />
        <AppButton
          title={t('access.deleteQuestion')}
          iconRight="trash-can"
          color="error"
          variant="text"
          width="full"
          onPress={() => openSheet({ kind: 'delete', id: question.id })}
        />
      </BottomSheetLayout>
      <ConfirmationSheet
        visible={deletedId !== undefined}
        description={t(isOwnDeleted ? 'access.sureDelete' : 'access.deleteAnswerQuestion')}
        acceptButton={{
          title: t(isOwnDeleted ? 'access.deleteQuestion' : 'access.deleteAnswer'),
          inProgress: page.isRemoving,
          onPress: () =>
            deletedId !== undefined && page.remove({ id: deletedId, isReply: !isOwnDeleted }),
        }}
        rejectButton={{ title: t('common.no'), onPress: () => closeSheet('delete') }}
      />
      <EditQuestionSheet
        visible={sheet?.kind === 'edit'}
        question={question}
        onSave={page.save}
        onClose={() => closeSheet('edit')}
      />
    </ScrollView>
  );
}

const createSingleQuestionStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.background },
    content: { paddingBottom: 100 },
    question: { gap: spacing.sizeSpacing3, padding: spacing.sizeSpacing5 },
    row: { flexDirection: 'row-reverse', gap: spacing.sizeSpacing3 },
    info: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sizeSpacing3 },
    replies: { padding: spacing.sizeSpacing5, backgroundColor: color.lightBG },
  });
