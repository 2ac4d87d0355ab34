/** Posts `{url}` when a link is tapped and `{height}` when the page has another height. */
const SCRIPT = `{
  const post = (message) => {
    const text = JSON.stringify(message);
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  };
  document.addEventListener('click', (event) => {
    const link = event.target.closest('a');
    if (!link) return;
    event.preventDefault();
    if (link.href) post({ url: link.href });
  });
  const postHeight = () => {
    // A page in a hidden tab has no width, and no height worth telling.
    if (innerWidth) post({ height: document.body.offsetHeight });
  };
  // Another font would give another height a moment later.
  document.fonts.load('1em Shabnam').then(() => {
    postHeight();
    addEventListener('load', postHeight);
    // Sleeps while the page is out of sight.
    new ResizeObserver(postHeight).observe(document.body);
  });
}`;

/** The page around an HTML fragment of the server. */
export const htmlContent = (content: string, cssClassName: string, css: string) => `<!DOCTYPE html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1.0, user-scalable=no">
    <style>${css}</style>
  </head>
  <body><div id="container" class="${cssClassName}">${content}</div></body>
  <script>${SCRIPT}</script>
</html>`;
