import { AppInput, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { EditorForm } from '#/editor/EditorForm';
import { EditorSheet } from '#/editor/EditorSheet';
import { QuillEditor } from '#/editor/QuillEditor';
import { QuestionContext } from './QuestionContext';
import { type QuestionEditorProps, useQuestionEditor } from './useQuestionEditor';

/** Takes a question or an answer. */
export const QuestionEditorSheet = ({
  visible,
  ...editor
}: QuestionEditorProps & { visible: boolean }) => (
  <EditorSheet visible={visible} purpose={editor.purpose} onClose={editor.onClose}>
    {(close) => <QuestionEditor {...editor} onClose={close} />}
  </EditorSheet>
);

function QuestionEditor({
  title: heading,
  buttonTitle,
  titleLabel,
  titlePlaceholder,
  bodyPlaceholder,
  contextHtml,
  contextToggleLabel,
  ...options
}: QuestionEditorProps) {
  const styles = useStyledTheme(createQuestionEditorStyles);
  const { title, setTitle, form, writingArea } = useQuestionEditor(options);

  return (
    <EditorForm title={heading} buttonTitle={buttonTitle} {...form}>
      {options.mode !== 'reply' && (
        <AppInput
          // The sheet keeps its place: its content makes room for the keyboard by itself.
          inSheet={false}
          size="lg"
          label={titleLabel}
          isRequired
          placeholder={titlePlaceholder}
          value={title}
          editable={!form.isSubmitting}
          onChangeText={setTitle}
          style={styles.title}
        />
      )}
      <View style={styles.band} />
      {!!contextHtml && <QuestionContext html={contextHtml} toggleLabel={contextToggleLabel} />}
      <QuillEditor {...writingArea} placeholder={bodyPlaceholder} />
    </EditorForm>
  );
}

const createQuestionEditorStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    title: { padding: spacing.sds_16 },
    band: { height: spacing.sds_6, backgroundColor: color.canvas.primary },
  });
