/** The one-time code in a message: its first number of at least four digits. */
export const findCode = (message: string) => message.match(/[0-9۰-۹]{4,}/)?.[0];
