/** Keeps what is read together on wide screens. */
export const column = { width: '100%', maxWidth: 640, alignSelf: 'center' } as const;
