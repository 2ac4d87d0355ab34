import { useRef, useState } from 'react';
import { useUnsentText } from '#/core/unsent/useUnsentText';
import { cleanEditorHtml } from './clean-up/cleanEditorHtml';
import { hasSameContent } from './clean-up/hasSameContent';

export interface WrittenText {
  title: string;
  html: string;
}

export interface TextEditorOptions<Occasion> {
  /** Tells texts apart that were left unsent: "note 12". */
  purpose: string;
  /** What a new text is written for, as a second of a lesson. The text keeps it, whenever it is sent. */
  occasion?: Occasion;
  saved: WrittenText;
  /** Beyond that something is written. */
  canBeSent?: (text: WrittenText, saved: WrittenText) => boolean;
  onClose: () => void;
  /** Tells whether the platform took it, as `deliver` does. */
  onSubmit: (text: WrittenText, occasion?: Occasion) => Promise<boolean>;
}

/** What an editor holds: what was left there or else was saved, and what becomes of it. */
export function useTextEditor<Occasion>(options: TextEditorOptions<Occasion>) {
  const { purpose, canBeSent = () => true, onClose } = options;
  /** A newer one, fetched meanwhile, must not part what is saved from what is on screen. */
  const [saved] = useState(options.saved);
  const empty = { title: saved.title, html: '', savedHtml: '', occasion: options.occasion };
  const unsent = useUnsentText(purpose, empty, {
    onArrived() {
      // The sheet can still be pressed while it goes.
      setReadyHtml('');
      onClose();
    },
  });
  const [startHtml] = useState(() => goOnFrom(unsent.start, saved.html));
  /** What can be sent of it: nothing while somebody types, or where none of it can be seen. */
  const [readyHtml, setReadyHtml] = useState(startHtml);
  const [title, setTitle] = useState(unsent.start.title);
  const [occasion, setOccasion] = useState(unsent.start.occasion);
  /** As it stands in the editor at this moment; empty where the saved one was left alone. */
  const changedHtml = useRef(unsent.start.html && startHtml);

  const text = { title, html: readyHtml };
  const canSubmit = readyHtml !== '' && canBeSent(text, saved);

  /** Whatever else there is of it is the platform's to say, also later. */
  const changesOf = ({ title, html }: WrittenText) => ({
    ...(title !== saved.title && { title }),
    ...(html && { html, savedHtml: saved.html }),
    occasion,
  });
  const keep = (text: WrittenText) => {
    const isGivenUp = !text.html && (!text.title || text.title === saved.title);
    unsent.keep(isGivenUp ? undefined : changesOf(text));
  };

  return {
    title,
    setTitle(newTitle: string) {
      setTitle(newTitle);
      keep({ title: newTitle, html: changedHtml.current });
    },
    occasion,
    /** Of the `EditorForm`. */
    form: {
      canSubmit,
      isSubmitting: unsent.isOnItsWay,
      onClose,
      onSubmit() {
        if (!canSubmit) return;
        const changes = changesOf({ title, html: changedHtml.current && readyHtml });
        unsent.send(changes, () => options.onSubmit(text, occasion));
      },
    },
    /** Of the `QuillEditor`. */
    writingArea: {
      defaultValue: startHtml,
      isLocked: unsent.isOnItsWay,
      onLeave: onClose,
      onStartTyping: () => setReadyHtml(''),
      onChange(html: string) {
        changedHtml.current = html;
        // What is begun anew belongs to this moment.
        if (!html) setOccasion(options.occasion);
        keep({ title, html });
      },
      onChangeDebounced: (html: string, _text: string, isEmpty: boolean) =>
        setReadyHtml(isEmpty ? '' : html),
    },
  };
}

/**
 * What an editor opens with: the words that were left there. Where the saved ones are others by now, they
 * stand before them: neither is to be lost for the other.
 */
function goOnFrom(left: { html: string; savedHtml: string }, savedHtml: string): string {
  if (!left.html) return savedHtml;
  const html = cleanEditorHtml(left.html);
  if (left.savedHtml === savedHtml) return html;
  return hasSameContent(html, savedHtml) ? savedHtml : savedHtml + html;
}
