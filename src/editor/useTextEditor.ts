import { useState } from 'react';
import type { TextEditorProps } from './TextEditorSheet';
import { useUnsentText } from './useUnsentText';

type TextEditorOptions = Pick<TextEditorProps, 'purpose' | 'defaultValue' | 'onClose' | 'onSubmit'>;

export function useTextEditor({
  purpose,
  defaultValue = '',
  onClose = () => {},
  onSubmit,
}: TextEditorOptions) {
  const unsent = useUnsentText(purpose, onClose);
  /** A newer one, fetched meanwhile, must not part what is saved from what is on screen. */
  const [startValue] = useState(unsent.read()?.html ?? defaultValue);
  const [content, setContent] = useState({ html: startValue, isEmpty: !startValue });
  /** The last change is not in `content` yet. */
  const [isTyping, setIsTyping] = useState(false);
  const canSubmit = !content.isEmpty && !isTyping;

  return {
    startValue,
    canSubmit,
    isSubmitting: unsent.isOnItsWay,
    onClose,
    onSubmit() {
      if (canSubmit) unsent.send(content, async () => (await onSubmit?.(content.html)) ?? false);
    },
    handleTyping: () => setIsTyping(true),
    handleReport(html: string, _text: string, isEmpty: boolean) {
      setIsTyping(false);
      setContent({ html, isEmpty });
      unsent.update({ html: isEmpty ? '' : html });
    },
  };
}
