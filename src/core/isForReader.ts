/** A server that breaks down speaks English, and of itself. */
export const isForReader = (text = '') => /[آ-ی]/.test(text);
