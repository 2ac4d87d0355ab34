import { Asset } from 'expo-asset';

/** Asks for the fonts. A browser hides a text until its font is there, so nobody has to wait. */
export async function loadFonts(fonts: Record<string, number>): Promise<void> {
  for (const [family, source] of Object.entries(fonts)) {
    const font = new FontFace(family, `url("${Asset.fromModule(source).uri}")`);
    document.fonts.add(font);
    font.load().catch((error) => console.warn(`The font ${family} is missing`, error));
  }
}
