import type { Question } from '#/core/records/Question';
import { TextEditorSheet } from '#/editor/TextEditorSheet';
import { t } from '#/texts/t';

interface EditQuestionSheetProps {
  visible: boolean;
  question?: Question;
  onClose: () => void;
  onSave: (id: number, content: string) => Promise<boolean>;
}

/** Shows a question as it is stored, its title among the rest. */
export const EditQuestionSheet = ({
  visible,
  question,
  onClose,
  onSave,
}: EditQuestionSheetProps) => (
  <TextEditorSheet
    visible={visible}
    purpose={`content of ${question?.id}`}
    title={t('access.editQuestion')}
    buttonTitle={t('common.save')}
    placeholder={t('product.writeComment')}
    defaultValue={question?.content}
    onClose={onClose}
    onSubmit={async (html) => !!question && onSave(question.id, html)}
  />
);
