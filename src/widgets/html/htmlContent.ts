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
  // Another font would give another height a moment later.
  document.fonts.ready.then(() =>
    new ResizeObserver(() => post({ height: document.body.offsetHeight })).observe(document.body),
  );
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
