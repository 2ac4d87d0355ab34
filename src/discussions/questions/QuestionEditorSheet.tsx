import { AppInput, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { hasSameContent } from '#/editor/clean-up/hasSameContent';
import { EditorForm } from '#/editor/EditorForm';
import { EditorSheet } from '#/editor/EditorSheet';
import { QuillEditor } from '#/editor/QuillEditor';
import { useTextEditor } from '#/editor/useTextEditor';
import { QuestionContext } from './QuestionContext';

export interface WrittenQuestion {
  title: string;
  bodyHtml: string;
}

interface QuestionEditorProps {
  /** Tells texts apart that were left unsent: "question 12". */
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
  onClose: () => void;
  /** Tells whether the platform took it, as `deliver` does. */
  onSubmit: (question: WrittenQuestion) => Promise<boolean>;
}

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
  mode,
  defaultTitle = '',
  defaultBody = '',
  requireDirty = false,
  ...props
}: QuestionEditorProps) {
  const styles = useStyledTheme(createQuestionEditorStyles);
  const { title, setTitle, form, writingArea } = useTextEditor({
    purpose: props.purpose,
    saved: { title: defaultTitle, html: defaultBody },
    canBeSent(text, saved) {
      const title = text.title.trim();
      if (mode === 'create' && !title) return false;
      return (
        !requireDirty || title !== saved.title.trim() || !hasSameContent(text.html, saved.html)
      );
    },
    onClose: props.onClose,
    onSubmit: ({ title, html }) => props.onSubmit({ title: title.trim(), bodyHtml: html }),
  });

  return (
    <EditorForm title={props.title} buttonTitle={props.buttonTitle} {...form}>
      {mode !== 'reply' && (
        <AppInput
          // The sheet keeps its place: its content makes room for the keyboard by itself.
          inSheet={false}
          size="lg"
          label={props.titleLabel}
          isRequired
          placeholder={props.titlePlaceholder}
          value={title}
          editable={!form.isSubmitting}
          onChangeText={setTitle}
          style={styles.title}
        />
      )}
      <View style={styles.band} />
      {!!props.contextHtml && (
        <QuestionContext html={props.contextHtml} toggleLabel={props.contextToggleLabel} />
      )}
      <QuillEditor {...writingArea} placeholder={props.bodyPlaceholder} />
    </EditorForm>
  );
}

const createQuestionEditorStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    title: { padding: spacing.sds_16 },
    band: { height: spacing.sds_6, backgroundColor: color.canvas.primary },
  });
