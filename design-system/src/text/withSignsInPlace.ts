/** Keeps the signs of "C++", "print()" and ".NET" on their side of the letters in a line that runs from the right. */
export const withSignsInPlace = (text: string): string =>
  text
    .replace(/(?:[a-z][+#]+|[a-z]\w*\(\))(?![+#\u200E])/gi, '$&\u200E')
    .replace(/(?<![^\s(«])\.(?=[a-z])/gi, '\u200E.');
