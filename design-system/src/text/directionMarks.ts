import { partLongWords } from './partLongWords';
import { withSignsInPlace } from './withSignsInPlace';

export const directionMarks = { rtl: '\u200F', ltr: '\u200E' };

/** Text whose lines all run one way: a phone takes that of each line from its first letter. */
export const inDirection = (text: string, direction: keyof typeof directionMarks): string =>
  partLongWords(direction === 'rtl' ? withSignsInPlace(text) : text).replaceAll(
    '\n',
    `\n${directionMarks[direction]}`,
  );
