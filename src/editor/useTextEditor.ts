import { useState } from 'react';
import { useAction } from '#/core/requests/useAction';
import type { TextEditorProps } from './TextEditorSheet';
import { useUnsentText } from './unsentTexts';

type TextEditorOptions = Pick<TextEditorProps, 'purpose' | 'defaultValue' | 'onSubmit'>;

export function useTextEditor({ purpose, defaultValue = '', onSubmit }: TextEditorOptions) {
  const unsent = useUnsentText(purpose);
  /** A newer one, fetched meanwhile, must not part what is saved from what is on screen. */
  const [startValue] = useState(unsent.read()?.html ?? defaultValue);
  const [content, setContent] = useState({ html: startValue, isEmpty: !startValue });
  /** The last change is not in `content` yet. */
  const [isTyping, setIsTyping] = useState(false);

  const { run: submit, isRunning: isSubmitting } = useAction(async () => {
    unsent.keep(content);
    if (!(await onSubmit?.(content.html))) return;
    unsent.forget();
    // The sheet can still be pressed while it goes, and would save the same text again.
    setContent({ html: '', isEmpty: true });
  });

  const canSubmit = !content.isEmpty && !isTyping;

  return {
    startValue,
    canSubmit,
    isSubmitting,
    onSubmit() {
      if (canSubmit) submit();
    },
    handleTyping: () => setIsTyping(true),
    handleReport(html: string, _text: string, isEmpty: boolean) {
      setIsTyping(false);
      setContent({ html, isEmpty });
      unsent.update({ html: isEmpty ? '' : html });
    },
  };
}
