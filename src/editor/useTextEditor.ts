import type { ReactNode } from 'react';
import { useState } from 'react';
import { useUnsentText } from '#/core/unsent/useUnsentText';
import { goOnFrom, type UnsentHtml } from './unsentHtml';

export interface TextEditorProps {
  /** Tells texts apart that were left unsent: "note 12". */
  purpose: string;
  title?: string;
  /** HTML to begin with. */
  defaultValue?: string;
  buttonTitle?: string;
  placeholder?: string;
  /** Stands between the tools and the text. */
  subHeaderComponent?: () => ReactNode;
  onClose?: () => void;
  /**
   * Saves, also when the page is left meanwhile, and hides the sheet. False keeps the text; a failure
   * does, too, and is shown.
   */
  onSubmit?: (html: string) => Promise<boolean>;
}

type TextEditorOptions = Pick<TextEditorProps, 'purpose' | 'defaultValue' | 'onClose' | 'onSubmit'>;

export function useTextEditor({
  purpose,
  defaultValue = '',
  onClose = () => {},
  onSubmit,
}: TextEditorOptions) {
  const unsent = useUnsentText<UnsentHtml>(purpose, { onArrived: onClose });
  /** A newer one, fetched meanwhile, must not part what is saved from what is on screen. */
  const [savedHtml] = useState(defaultValue);
  const [startValue] = useState(() => goOnFrom(unsent.start, savedHtml));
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
      if (!canSubmit) return;
      const { html } = content;
      unsent.send({ html, savedHtml }, async () => (await onSubmit?.(html)) ?? false);
    },
    handleTyping: () => setIsTyping(true),
    handleChange: (html: string) => unsent.keep(html ? { html, savedHtml } : undefined),
    handleReport(html: string, _text: string, isEmpty: boolean) {
      setIsTyping(false);
      setContent({ html, isEmpty });
    },
  };
}
