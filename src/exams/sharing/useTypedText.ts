import { useEffect, useRef, useState } from 'react';

const PER_CHARACTER_MS = 40;

/** A text that writes itself when told to, and takes edits. */
export function useTypedText() {
  const [text, setText] = useState('');
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const stop = () => clearInterval(timer.current);
  useEffect(() => stop, []);

  return {
    text,
    edit(edited: string) {
      stop();
      setText(edited);
    },
    typeOut(wanted: string) {
      stop();
      // Whole characters: half an emoji would show as a box.
      const characters = Array.from(wanted);
      let count = 1;
      setText(characters[0] ?? '');
      timer.current = setInterval(() => {
        count += 1;
        setText(characters.slice(0, count).join(''));
        if (count >= characters.length) stop();
      }, PER_CHARACTER_MS);
    },
  };
}
