const LONG_WORD = /[^\s!-~]{100}/gu;

/**
 * Parts what is longer than any word: of Persian letters that all join, each line would be laid out with
 * all that follow, and the page stand still for half a minute.
 */
export const partLongWords = (text: string): string => text.replace(LONG_WORD, '$&\u200C\u200B');
