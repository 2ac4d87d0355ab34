import { useAuth } from '#/core/auth/useAuth';

interface UnsentText {
  title?: string;
  html: string;
}

/** By person and purpose, until the app ends. */
const texts = new Map<string, UnsentText>();

/**
 * Keeps a text from the moment it is sent until the platform has accepted it. Refused, it is there
 * again when the editor opens for the same purpose, also after a new sign-in.
 */
export function useUnsentText(purpose: string) {
  const key = `${useAuth().userId} ${purpose}`;
  return {
    read: () => texts.get(key),
    keep: (text: UnsentText) => texts.set(key, text),
    /** Follows what is written on, where something is kept. Emptied, it is given up. */
    update(text: UnsentText) {
      if (!text.title && !text.html) texts.delete(key);
      else if (texts.has(key)) texts.set(key, text);
    },
    forget: () => texts.delete(key),
  };
}
