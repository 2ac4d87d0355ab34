/** A server that breaks down speaks English, and of itself. */
export const isForReader = (text = ''): text is string => /[آ-ی]/.test(text);
