/** More than the editor takes, with each letter written as a number. */
const LONGEST = 100_000;
const MOST_LINES = 1_000;

/** What others wrote, as far as anybody reads it: a script can send any number of letters and lines. */
export const limitText = (text = ''): string =>
  text.slice(0, LONGEST).split('\n', MOST_LINES).join('\n');
