/** The look of the editor's page. The colours come with its content, as variables. */
export const customStyles = `
  html, body { height: 100%; margin: 0; }
  body { background: var(--background); color: var(--text); }
  * { box-sizing: border-box; }

  .ql-container { position: relative; height: 100%; direction: rtl; text-align: right; }
  .ql-editor {
    height: 100%;
    overflow-y: auto;
    padding: 0 16px 24px;
    outline: none;
    direction: rtl;
    text-align: right;
    font: 12px/24px IRANYekanX, sans-serif;
    white-space: pre-wrap;
    overflow-wrap: break-word;
    tab-size: 4;
    caret-color: var(--accent);
  }
  .ql-editor > * { margin: 0; padding: 0; }
  .ql-editor p { direction: rtl; text-align: inherit; }
  .ql-editor h1, .ql-editor h2, .ql-editor h3,
  .ql-editor h4, .ql-editor h5, .ql-editor h6 { font: inherit; font-weight: bold; }
  .ql-editor blockquote { padding-right: 12px; border-right: 2px solid var(--placeholder); }
  .ql-editor.ql-blank::before {
    position: absolute;
    right: 16px;
    left: 16px;
    direction: rtl;
    text-align: right;
    color: var(--placeholder);
    content: attr(data-placeholder);
    pointer-events: none;
  }

  .ql-editor .ql-direction-rtl { direction: rtl; }
  .ql-editor .ql-align-right { text-align: right !important; }
  .ql-editor .ql-align-center { text-align: center !important; }
  .ql-editor .ql-align-justify { text-align: justify !important; }
  .ql-editor .ql-align-left { text-align: left !important; }

  .ql-editor .ql-code-block-container {
    margin: 4px 0;
    padding: 4px 8px;
    border-radius: 4px;
    direction: ltr;
    text-align: left;
    color: black;
    background: #e9e9e9;
    font-family: IRANYekanXCode, sans-serif;
    white-space: pre-wrap;
    overflow-wrap: anywhere;
  }

  .ql-editor ol { padding-right: 18px; }
  .ql-editor li { list-style: disc outside; }
  .ql-editor li[data-list="ordered"] { list-style-type: persian; }
  .ql-editor li::marker {
    unicode-bidi: isolate;
    font-variant-numeric: tabular-nums;
    text-transform: none;
    white-space: pre;
  }
  .ql-ui { position: absolute; }

  .ql-clipboard { position: absolute; top: 50%; left: -100000px; height: 1px; overflow: hidden; }
`;
