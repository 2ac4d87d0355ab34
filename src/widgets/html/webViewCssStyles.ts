import type { AppTheme } from '../older-kit/theme/appTheme';

/** Sizes are CSS pixels, which are the app's points. */
export const webViewCssStyles = ({ color, palette, spacing }: AppTheme) => `
  * { font-family: Shabnam; }
  html, body { direction: rtl; margin: 0; padding: 0; overflow: hidden; }
  #container {
    overflow: hidden;
    padding: 0 ${spacing.sizeSpacing6}px;
    color: ${color.text.onBackground};
    overflow-wrap: break-word;
    font-size: 14px;
    line-height: 1.7;
  }
  img { display: block; width: 100% !important; height: auto; object-fit: contain; margin: 1rem auto; }
  a { color: ${color.text.primary}; text-decoration: none; }
  iframe { width: 100%; }
  video, embed, object { max-width: 100%; }
  table, pre { display: block; max-width: 100%; overflow-x: auto; }
  pre, code, kbd, samp { direction: ltr; unicode-bidi: isolate; text-align: left; }
  pre, pre *, code, code *, kbd, kbd *, samp, samp * { font-family: monospace; }
  .view-more { font-size: 14px; line-height: 20.3px; margin: 0; }

  ul, ol { direction: rtl; list-style: square; margin-left: ${spacing.sizeSpacing6}px; margin-right: 0; }
  ul ul, ul ol, ol ul, ol ol {
    list-style: disc;
    margin: 0 ${spacing.sizeSpacing4}px 0 0;
    padding: 0;
  }
  li {
    padding-top: ${spacing.sizeSpacing4}px;
    font-size: 14px;
    line-height: 20.3px;
    color: ${color.text.onBackground};
  }

  /* Without markers they need no room for them. */
  .dropDownContent ul, .dropDownContent ol { padding: 0; }
  .dropDownContent li { list-style: none; }
  #container.festivalFooter { color: ${palette.zinc10}; }
  #container.onDark { color: ${palette.white}; }
  .festivalFooter a, .festivalFooter li { color: inherit; }
  .festivalFooter a { text-decoration: underline; }
  .festivalFooter * { white-space: normal; word-spacing: normal; user-select: none; }
`;
