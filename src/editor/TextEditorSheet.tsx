import type { ReactNode } from 'react';
import { EditorForm } from './EditorForm';
import { EditorSheet } from './EditorSheet';
import { QuillEditor } from './QuillEditor';
import { useTextEditor } from './useTextEditor';

export interface TextEditorProps {
  /** Tells texts apart that a refusal has left unsent: "note 12". */
  purpose: string;
  title?: string;
  /** HTML to begin with. */
  defaultValue?: string;
  buttonTitle?: string;
  placeholder?: string;
  /** Stands between the tools and the text. */
  subHeaderComponent?: () => ReactNode;
  /** Also called once the sheet has gone: it must bear a second call. */
  onClose?: () => void;
  /**
   * Saves, also when the page is left meanwhile, and hides the sheet. False keeps the text; a failure
   * does, too, and is shown.
   */
  onSubmit?: (html: string) => Promise<boolean>;
}

/** Takes one formatted text. */
export const TextEditorSheet = ({
  visible = false,
  ...editor
}: TextEditorProps & { visible?: boolean }) => (
  <EditorSheet visible={visible} onClose={() => editor.onClose?.()}>
    <TextEditor {...editor} />
  </EditorSheet>
);

function TextEditor({
  title,
  buttonTitle,
  placeholder,
  subHeaderComponent,
  ...options
}: TextEditorProps) {
  const { startValue, handleTyping, handleReport, ...form } = useTextEditor(options);
  return (
    <EditorForm title={title} buttonTitle={buttonTitle} {...form}>
      <QuillEditor
        defaultValue={startValue}
        placeholder={placeholder}
        isLocked={form.isSubmitting}
        onStartTyping={handleTyping}
        onChangeDebounced={handleReport}
      >
        {subHeaderComponent?.()}
      </QuillEditor>
    </EditorForm>
  );
}
