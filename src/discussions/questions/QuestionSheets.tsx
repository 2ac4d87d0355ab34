import { t } from '#/texts/t';
import { ConfirmationSheet } from '#/widgets/sheets/ConfirmationSheet';
import { OptionsSheet } from '#/widgets/sheets/OptionsSheet';
import { QuestionEditorSheet } from './QuestionEditorSheet';
import type { useQATab } from './useQATab';

interface QuestionSheetsProps {
  tab: ReturnType<typeof useQATab>;
  courseId: number;
}

/** All that opens over the questions. */
export function QuestionSheets({ tab, courseId }: QuestionSheetsProps) {
  const { selected, editDefaults } = tab;
  const { sheet, goOnWith, close, propsOf } = tab.sheets;
  const isReply = selected?.kind === 'reply';
  const titleField = {
    titleLabel: t('access.qaTab.questionTitle'),
    titlePlaceholder: t('access.qaTab.questionTitlePlaceholder'),
  };

  return (
    <>
      <OptionsSheet
        {...propsOf('options')}
        title={t('access.qaTab.options')}
        options={[
          {
            key: 'edit',
            label: t(isReply ? 'access.qaTab.editAnswer' : 'access.editQuestion'),
            icon: 'Edit',
            onPress: () => selected && goOnWith({ kind: 'edit', selected }),
          },
          {
            key: 'delete',
            label: t(isReply ? 'access.deleteAnswer' : 'access.qaTab.delete'),
            icon: 'Delete',
            onPress: () => selected && goOnWith({ kind: 'delete', selected }),
          },
        ]}
      />
      <ConfirmationSheet
        visible={sheet?.kind === 'delete'}
        title={t(isReply ? 'access.deleteAnswer' : 'access.deleteQuestion')}
        description={t(isReply ? 'access.deleteAnswerQuestion' : 'access.qaTab.sureDelete')}
        acceptButton={{
          title: t('access.qaTab.yesDelete'),
          inProgress: tab.deleteLoading,
          onPress: tab.handleDelete,
        }}
        rejectButton={{ title: t('access.qaTab.cancel'), onPress: () => close('delete') }}
      />
      <QuestionEditorSheet
        {...propsOf('create')}
        purpose={`question on ${courseId}`}
        mode="create"
        title={t('access.newQuestion')}
        buttonTitle={t('access.qaTab.sendQuestion')}
        {...titleField}
        bodyPlaceholder={t('access.qaTab.questionBodyPlaceholder')}
        onSubmit={tab.handleCreateQuestion}
      />
      <QuestionEditorSheet
        {...propsOf('edit')}
        purpose={`post ${selected?.id}`}
        mode={isReply ? 'reply' : 'edit'}
        title={t(isReply ? 'access.qaTab.editAnswer' : 'access.editQuestion')}
        buttonTitle={t('access.saveChanges')}
        {...titleField}
        bodyPlaceholder={t(
          isReply ? 'access.qaTab.replyPlaceholder' : 'access.qaTab.questionBodyPlaceholder',
        )}
        defaultTitle={editDefaults.title}
        defaultBody={editDefaults.body}
        requireDirty
        onSubmit={tab.handleEditQuestion}
      />
      <QuestionEditorSheet
        {...propsOf('reply')}
        purpose={`reply to ${selected?.id}`}
        mode="reply"
        title={t('access.qaTab.replyTitle')}
        buttonTitle={t('access.qaTab.sendReply')}
        bodyPlaceholder={t('access.qaTab.replyPlaceholder')}
        contextHtml={tab.replyParentQuestion?.content}
        contextToggleLabel={t('access.qaTab.fullQuestion')}
        onSubmit={tab.handleReplyQuestion}
      />
    </>
  );
}
