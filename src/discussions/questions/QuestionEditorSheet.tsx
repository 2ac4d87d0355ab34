import { AppInput, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { EditorForm } from '#/editor/EditorForm';
import { EditorSheet } from '#/editor/EditorSheet';
import { QuillEditor } from '#/editor/QuillEditor';
import { QuestionContext } from './QuestionContext';
import { useQuestionEditor } from './useQuestionEditor';

export interface WrittenQuestion {
  title: string;
  bodyHtml: string;
}

export interface QuestionEditorProps {
  /** Tells texts apart that a refusal has left unsent: "question 12". */
  purpose: string;
  /** Replies have no title, also when they are edited. */
  mode: 'create' | 'edit' | 'reply';
  title: string;
  buttonTitle: string;
  titleLabel?: string;
  titlePlaceholder?: string;
  bodyPlaceholder: string;
  defaultTitle?: string;
  /** HTML. */
  defaultBody?: string;
  /** The question that is answered, as HTML. */
  contextHtml?: string;
  /** On the button that shows all of it. */
  contextToggleLabel?: string;
  /** Saving needs a change. */
  requireDirty?: boolean;
  /** Also called once the sheet has gone: it must bear a second call. */
  onClose: () => void;
  /** Saves and hides the sheet. False keeps the text; a failure does, too, and is shown. */
  onSubmit: (question: WrittenQuestion) => Promise<boolean>;
}

/** Takes a question or an answer. */
export const QuestionEditorSheet = ({
  visible,
  ...editor
}: QuestionEditorProps & { visible: boolean }) => (
  <EditorSheet visible={visible} onClose={editor.onClose}>
    <QuestionEditor {...editor} />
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
  const { startBody, title, setTitle, handleTyping, handleReport, ...form } =
    useQuestionEditor(options);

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
      <QuillEditor
        defaultValue={startBody}
        placeholder={bodyPlaceholder}
        isLocked={form.isSubmitting}
        onStartTyping={handleTyping}
        onChangeDebounced={handleReport}
      />
    </EditorForm>
  );
}

const createQuestionEditorStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    title: { padding: spacing.sds_16 },
    band: { height: spacing.sds_6, backgroundColor: color.canvas.primary },
  });
