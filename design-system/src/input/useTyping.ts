import { useEffectEvent, useLayoutEffect, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { cursorOf, type FieldCursor } from './cursorOf';
import { toLatinDigits } from './toLatinDigits';

interface TypingOptions {
  value?: string;
  isCode: boolean;
  onChangeText: (text: string) => void;
}

/** A code means what was typed, letter by letter: the keyboard improves nothing. */
const codeTyping = { autoCapitalize: 'none', autoCorrect: false } as const;

/**
 * What a text field of either kit takes from the keyboard. Where its owner rewrites the text, as with
 * Latin digits or separators, the cursor would go to the end, and the next letter with it: it stays
 * between the same letters.
 */
export function useTyping({ value, isCode, onChangeText }: TypingOptions): TextInputProps {
  const [typed, setTyped] = useState<{ text: string; cursor?: FieldCursor }>();

  const placeCursor = useEffectEvent(() => {
    if (!typed?.cursor || value === undefined || value === typed.text) return;
    typed.cursor.moveTo(findPlace(typed.text, typed.cursor.place, value));
  });
  useLayoutEffect(() => {
    // Through a sheet the owner's text comes one drawing later, and a browser puts back what wasn't accepted.
    if (typed) queueMicrotask(placeCursor);
    // Once for each letter, not when the owner puts another text there.
  }, [typed]);

  return {
    ...(isCode && codeTyping),
    onChange(event) {
      if (value !== undefined) setTyped({ text: event.nativeEvent.text, cursor: cursorOf(event) });
    },
    onChangeText: (text) => onChangeText(isCode ? toLatinDigits(text) : text),
  };
}

/** Where a cursor belongs once `text` has become `value`: after the same letters, or before them. */
function findPlace(text: string, place: number, value: string): number {
  const hasSameStart = toLatinDigits(value).startsWith(toLatinDigits(text.slice(0, place)));
  return hasSameStart ? place : Math.max(value.length - (text.length - place), 0);
}
