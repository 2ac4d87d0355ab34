import { EditorForm } from './EditorForm';
import { EditorSheet } from './EditorSheet';
import { QuillEditor } from './QuillEditor';
import { type TextEditorProps, useTextEditor } from './useTextEditor';

/** Takes one formatted text. */
export const TextEditorSheet = ({
  visible = false,
  ...editor
}: TextEditorProps & { visible?: boolean }) => (
  <EditorSheet visible={visible} purpose={editor.purpose} onClose={() => editor.onClose?.()}>
    {(close) => <TextEditor {...editor} onClose={close} />}
  </EditorSheet>
);

function TextEditor({
  title,
  buttonTitle,
  placeholder,
  subHeaderComponent,
  ...options
}: TextEditorProps) {
  const { startValue, handleTyping, handleChange, handleReport, ...form } = useTextEditor(options);
  return (
    <EditorForm title={title} buttonTitle={buttonTitle} {...form}>
      <QuillEditor
        defaultValue={startValue}
        placeholder={placeholder}
        isLocked={form.isSubmitting}
        onStartTyping={handleTyping}
        onChange={handleChange}
        onChangeDebounced={handleReport}
      >
        {subHeaderComponent?.()}
      </QuillEditor>
    </EditorForm>
  );
}
