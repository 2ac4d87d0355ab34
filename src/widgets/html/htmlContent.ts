import { LATIN_SIGNS } from 'design-system/foundation';
import { WEBSITE_HOST } from '#/core/websiteHost';
import type { PageMessageEvent } from '#/platform/HtmlFrame';
import { createRandomId } from '#/platform/randomId';
import { FOREIGN_TEXT } from './foreignText';

const putSignsInPlace = LATIN_SIGNS.map(
  ([signs, marked]) => `.replace(${signs}, ${JSON.stringify(marked)})`,
).join('');

/** Marks the page's own script and its messages: whoever writes a fragment can't know it, and theirs don't run. */
const NONCE = createRandomId();

/**
 * Posts `{url}` when a link is tapped and `{height}` when the page has another height. Nothing translates
 * it: it is written for the web view that came with Android 8, which many phones never renew.
 */
const SCRIPT = `{
  // A style sheet could read the mark there, and tell it.
  document.querySelector('[http-equiv]').remove();
  document.currentScript.remove();
  const post = (message) => {
    const text = '${NONCE}' + JSON.stringify(message);
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  };
  document.addEventListener('click', (event) => {
    const link = event.target.closest('a');
    if (!link) return;
    event.preventDefault();
    const isPlaceInPage = (link.getAttribute('href') || '').startsWith('#');
    if (link.href && !isPlaceInPage) post({ url: link.href });
  });
  // Nothing stands in place of a picture that is missing.
  document.addEventListener('error', ({ target }) => target.matches('img') && target.remove(), true);
  const putInReadingOrder = (element) => {
    const { direction, textAlign } = getComputedStyle(element);
    if (direction === 'ltr') return;
    if (${FOREIGN_TEXT}.test(element.textContent)) {
      element.style.unicodeBidi = 'plaintext';
      if (textAlign === 'start') element.style.textAlign = 'right';
    } else {
      for (const node of element.childNodes) {
        if (node.nodeType === Node.TEXT_NODE) node.data = node.data${putSignsInPlace};
      }
    }
  };
  // The frame is as high as its page: what is as high as the frame would make both grow without end.
  const measureByScreen = (css) =>
    css.replace(/([\\d.]+)[dls]?v(h|b|max)\\b/gi, (_, part) => (part * screen.height) / 100 + 'px');
  const postHeight = () => {
    // A page in a hidden tab has no width, and no height worth telling.
    if (innerWidth) post({ height: document.body.offsetHeight });
  };
  document.addEventListener('DOMContentLoaded', async () => {
    document.querySelectorAll('#container, #container :not(style):not(script)').forEach(putInReadingOrder);
    for (const sheet of document.querySelectorAll('#container style')) {
      sheet.textContent = measureByScreen(sheet.textContent);
    }
    for (const element of document.querySelectorAll('#container [style]')) {
      element.setAttribute('style', measureByScreen(element.getAttribute('style')));
    }
    // Another font would give another height a moment later.
    await document.fonts.load('1em Shabnam').catch(() => {});
    postHeight();
    addEventListener('load', postHeight);
    // Sleeps while the page is out of sight.
    if (window.ResizeObserver) new ResizeObserver(postHeight).observe(document.body);
    else addEventListener('resize', postHeight);
  });
}`;

/** A fragment's own `meta` could lead the page elsewhere. A `link` is as empty, and takes no room. */
const withoutMeta = (content: string) => content.replace(/<meta\b/gi, '<link');

/**
 * The page around an HTML fragment of the server. All of its own stands before the fragment, which may
 * hold a quote, a comment or a script that never ends.
 */
export const htmlContent = (content: string, cssClassName: string, css: string) => `<!DOCTYPE html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1.0, user-scalable=no">
    <meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${NONCE}'; form-action 'none'">
    <base href="https://${WEBSITE_HOST}/">
    <style>${css}</style>
    <script nonce="${NONCE}">${SCRIPT}</script>
  </head>
  <body><div id="container" class="${cssClassName}">${withoutMeta(content)}</div></body>
</html>`;

/** A message without its mark. Frames in the page, and whatever it was led to, can post as well. */
export function findOwnMessage({ nativeEvent }: PageMessageEvent): PageMessageEvent | undefined {
  const data = String(nativeEvent.data);
  return data.startsWith(NONCE) ? { nativeEvent: { data: data.slice(NONCE.length) } } : undefined;
}
