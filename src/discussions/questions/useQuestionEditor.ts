import { useState } from 'react';
import { useAction } from '#/core/requests/useAction';
import { hasSameContent } from '#/editor/clean-up/hasSameContent';
import { useUnsentText } from '#/editor/unsentTexts';
import type { QuestionEditorProps } from './QuestionEditorSheet';

type QuestionEditorOptions = Pick<
  QuestionEditorProps,
  'purpose' | 'mode' | 'defaultTitle' | 'defaultBody' | 'requireDirty' | 'onSubmit'
>;

export function useQuestionEditor({
  purpose,
  mode,
  defaultTitle = '',
  defaultBody = '',
  requireDirty = false,
  onSubmit,
}: QuestionEditorOptions) {
  const unsent = useUnsentText(purpose);
  /** Newer ones, fetched meanwhile, must not part what is saved from what is on screen. */
  const [saved] = useState({ title: defaultTitle, html: defaultBody });
  const [start] = useState({ ...saved, ...unsent.read() });
  const [title, setTitle] = useState(start.title);
  const [body, setBody] = useState({ html: start.html, isEmpty: !start.html });
  /** The last change is not in `body` yet. */
  const [isTyping, setIsTyping] = useState(false);

  const { run: submit, isRunning: isSubmitting } = useAction(async () => {
    const question = { title: title.trim(), bodyHtml: body.html };
    unsent.keep({ title, html: body.html });
    if (!(await onSubmit(question))) return;
    unsent.forget();
    // The sheet can still be pressed while it goes, and would send the same text again.
    setBody({ html: '', isEmpty: true });
  });

  const isChanged = () =>
    title.trim() !== saved.title.trim() || !hasSameContent(body.html, saved.html);
  const isComplete = !body.isEmpty && (mode !== 'create' || title.trim() !== '');
  const canSubmit = !isTyping && isComplete && (!requireDirty || isChanged());

  return {
    startBody: start.html,
    title,
    setTitle(newTitle: string) {
      setTitle(newTitle);
      unsent.update({ title: newTitle, html: body.html });
    },
    handleTyping: () => setIsTyping(true),
    handleReport(html: string, _text: string, isEmpty: boolean) {
      setIsTyping(false);
      setBody({ html, isEmpty });
      unsent.update({ title, html: isEmpty ? '' : html });
    },
    canSubmit,
    isSubmitting,
    onSubmit() {
      if (canSubmit) submit();
    },
  };
}
