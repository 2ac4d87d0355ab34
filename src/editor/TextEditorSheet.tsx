/*
 * Puts a form with one formatted text into a sheet. `TextEditorSheet` keeps `visible` for the
 * sheet and hands on the rest, with `onClose` replaced by the `close` it gets from the sheet: the
 * later prop wins over the spread one. `useTextEditor` then supplies the props of the form and of
 * the writing area, and the occasion for what stands between the tools and the text.
 */
import type { ReactNode } from 'react';
import { EditorForm } from './EditorForm';
import { EditorSheet } from './EditorSheet';
import { QuillEditor } from './QuillEditor';
import { type TextEditorOptions, useTextEditor } from './useTextEditor';

interface TextEditorProps<Occasion>
  extends Pick<TextEditorOptions<Occasion>, 'purpose' | 'occasion' | 'onClose'> {
  title: string;
  buttonTitle: string;
  placeholder: string;
  /** HTML to begin with. */
  defaultValue?: string;
  /** Stands between the tools and the text. */
  subHeaderComponent?: (occasion?: Occasion) => ReactNode;
  /** Tells whether the platform took it, as `deliver` does. */
  onSubmit: (html: string, occasion?: Occasion) => Promise<boolean>;
}

/** Takes one formatted text. */
export const TextEditorSheet = <Occasion,>({
  visible,
  ...editor
}: TextEditorProps<Occasion> & { visible: boolean }) => (
  <EditorSheet visible={visible} purpose={editor.purpose} onClose={editor.onClose}>
    {(close) => <TextEditor {...editor} onClose={close} />}
  </EditorSheet>
);

function TextEditor<Occasion>({
  title,
  buttonTitle,
  placeholder,
  defaultValue = '',
  subHeaderComponent,
  onSubmit,
  ...options
}: TextEditorProps<Occasion>) {
  // The hook's text has a title as well: it goes in as '' and is left out again on submitting.
  const { form, writingArea, occasion } = useTextEditor({
    ...options,
    saved: { title: '', html: defaultValue },
    // This `occasion` is the one the hook passes in, not the variable above.
    onSubmit: ({ html }, occasion) => onSubmit(html, occasion),
  });
  return (
    <EditorForm title={title} buttonTitle={buttonTitle} {...form}>
      <QuillEditor {...writingArea} placeholder={placeholder}>
        {subHeaderComponent?.(occasion)}
      </QuillEditor>
    </EditorForm>
  );
}
