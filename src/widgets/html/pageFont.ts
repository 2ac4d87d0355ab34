import { readAsDataUrl } from '#/platform/readAsDataUrl';
import { fonts } from '../older-kit/theme/fonts';

let fontFace: Promise<string> | undefined;

const readFontFace = async () =>
  `@font-face {
    font-family: Shabnam;
    src: local(Shabnam), url(${await readAsDataUrl(fonts['Shabnam-FD'])});
  }`;

/** The rule that gives a page the app's Persian font; read once, empty when that fails. */
export function loadFontFace(): Promise<string> {
  fontFace ??= readFontFace().catch(() => '');
  return fontFace;
}
