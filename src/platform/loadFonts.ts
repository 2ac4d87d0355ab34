import { loadAsync } from 'expo-font';

/** Ends when text can be drawn with these fonts: a phone would not draw it again later. */
export const loadFonts = (fonts: Record<string, number>): Promise<void> => loadAsync(fonts);
