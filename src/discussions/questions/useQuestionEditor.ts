import { useRef, useState } from 'react';
import { useUnsentText } from '#/core/unsent/useUnsentText';
import { hasSameContent } from '#/editor/clean-up/hasSameContent';
import { goOnFrom, type UnsentHtml } from '#/editor/unsentHtml';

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
  /** Saves and hides the sheet. False keeps the text; a failure does, too, and is shown. */
  onSubmit: (question: WrittenQuestion) => Promise<boolean>;
}

type QuestionEditorOptions = Pick<
  QuestionEditorProps,
  'purpose' | 'mode' | 'defaultTitle' | 'defaultBody' | 'requireDirty' | 'onClose' | 'onSubmit'
>;

export function useQuestionEditor({
  purpose,
  mode,
  defaultTitle = '',
  defaultBody = '',
  requireDirty = false,
  onClose,
  onSubmit,
}: QuestionEditorOptions) {
  const unsent = useUnsentText<UnsentHtml>(purpose, { onArrived: onClose });
  /** Newer ones, fetched meanwhile, must not part what is saved from what is on screen. */
  const [saved] = useState({ title: defaultTitle, html: defaultBody });
  const [start] = useState(() => ({
    title: unsent.start?.title ?? saved.title,
    html: goOnFrom(unsent.start, saved.html),
  }));
  const [title, setTitle] = useState(start.title);
  const [body, setBody] = useState({ html: start.html, isEmpty: !start.html });
  /** The last change is not in `body` yet. */
  const [isTyping, setIsTyping] = useState(false);

  const isChanged = () =>
    title.trim() !== saved.title.trim() || !hasSameContent(body.html, saved.html);
  const isComplete = !body.isEmpty && (mode !== 'create' || title.trim() !== '');
  const canSubmit = !isTyping && isComplete && (!requireDirty || isChanged());
  /** As it is in the editor at this moment. */
  const latestHtml = useRef(start.html);
  const keep = (title: string, html: string) =>
    unsent.keep(title || html ? { title, html, savedHtml: saved.html } : undefined);

  return {
    startBody: start.html,
    title,
    setTitle(newTitle: string) {
      setTitle(newTitle);
      keep(newTitle, latestHtml.current);
    },
    handleTyping: () => setIsTyping(true),
    handleChange(html: string) {
      latestHtml.current = html;
      keep(title, html);
    },
    handleReport(html: string, _text: string, isEmpty: boolean) {
      setIsTyping(false);
      setBody({ html, isEmpty });
    },
    canSubmit,
    isSubmitting: unsent.isOnItsWay,
    onClose,
    onSubmit() {
      if (!canSubmit) return;
      const question = { title: title.trim(), bodyHtml: body.html };
      unsent.send({ title, html: body.html, savedHtml: saved.html }, () => onSubmit(question));
    },
  };
}
