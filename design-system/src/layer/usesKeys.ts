let answer = false;

// On a touch screen keys are pressed, too, but only to write.
addEventListener(
  'keydown',
  ({ key, target }) => {
    if (key === 'Tab' || !(target as Element).matches?.('input, textarea')) answer = true;
  },
  true,
);
addEventListener('pointerdown', () => (answer = false), true);

/** Whether the reader goes through the page with keys, and so has to see where they are. */
export const usesKeys = () => answer;
