/** The signs of "C++", "print()" and ".NET", and how they are written to stay on their side of the letters. */
export const LATIN_SIGNS = [
  [/(?:[a-z][+#]+|\w\(\))(?![+#\u200E])/gi, '$&\u200E'],
  [/(^|[\s(«])\.(?=[a-z])/gi, '$1\u200E.'],
] as const;

/** Keeps such signs in their place in a line that runs from the right. */
export const withSignsInPlace = (text: string): string =>
  LATIN_SIGNS.reduce((written, [signs, marked]) => written.replace(signs, marked), text);
