/** Whether nothing of a text can be seen: it holds blanks and zero-width characters at most. */
export const isStringEmptyWithZw = (text?: string | null): boolean =>
  !text?.replace(/[\u200B-\u200D\uFEFF\s]/g, '');
