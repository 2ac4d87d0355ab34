import { hasSameContent } from '#/editor/clean-up/hasSameContent';
import { useTextEditor } from '#/editor/useTextEditor';

export interface WrittenQuestion {
  title: string;
  bodyHtml: string;
}

export interface QuestionEditorProps {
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

type QuestionEditorOptions = Pick<
  QuestionEditorProps,
  'purpose' | 'mode' | 'defaultTitle' | 'defaultBody' | 'requireDirty' | 'onClose' | 'onSubmit'
>;

export const useQuestionEditor = ({
  purpose,
  mode,
  defaultTitle = '',
  defaultBody = '',
  requireDirty = false,
  onClose,
  onSubmit,
}: QuestionEditorOptions) =>
  useTextEditor({
    purpose,
    saved: { title: defaultTitle, html: defaultBody },
    canBeSent(text, saved) {
      const title = text.title.trim();
      if (mode === 'create' && !title) return false;
      return (
        !requireDirty || title !== saved.title.trim() || !hasSameContent(text.html, saved.html)
      );
    },
    onClose,
    onSubmit: ({ title, html }) => onSubmit({ title: title.trim(), bodyHtml: html }),
  });
