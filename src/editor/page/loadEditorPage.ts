import { fonts } from 'design-system/fonts';
import { readAsDataUrl } from '#/platform/readAsDataUrl';
import { customStyles } from './customStyles';

let page: Promise<string> | undefined;

/** The editor's page as one text: whatever it needs is in it, and nothing comes over the network. */
export function loadEditorPage(): Promise<string> {
  page ??= createEditorPage().catch((failure) => {
    page = undefined;
    throw failure;
  });
  return page;
}

async function createEditorPage(): Promise<string> {
  const [{ default: script }, customFonts] = await Promise.all([
    import('./editor.page'),
    // Without its font the page is still one to write in.
    loadCustomFonts().catch(() => ''),
  ]);
  return `<!DOCTYPE html>
<html lang="fa">
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1.0, user-scalable=no">
    <style>${customFonts}${customStyles}</style>
  </head>
  <body><div id="editor"></div><script>${script}</script></body>
</html>`;
}

const loadCustomFonts = async () =>
  (
    await Promise.all([
      loadFontFace('IRANYekanX', 'normal', fonts.iran_yekan_x_regular_fa),
      loadFontFace('IRANYekanX', 'bold', fonts.iran_yekan_x_demibold_fa),
      // A program's digits stay what they are.
      loadFontFace('IRANYekanXCode', 'normal', fonts.iran_yekan_x_regular),
    ])
  ).join('');

const loadFontFace = async (family: string, weight: string, file: number) => `@font-face {
    font-family: ${family};
    font-weight: ${weight};
    font-display: swap;
    src: url(${await readAsDataUrl(file)}) format("truetype");
  }`;
