/** On a wide screen a page stays as narrow as one reads well. */
export const column = { width: '100%', maxWidth: 720, alignSelf: 'center' } as const;
