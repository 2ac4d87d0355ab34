import Quill from 'quill/core';
import { AlignClass } from 'quill/formats/align';
import Blockquote from 'quill/formats/blockquote';
import Bold from 'quill/formats/bold';
import CodeBlock, { Code } from 'quill/formats/code';
import { DirectionClass } from 'quill/formats/direction';
import Header from 'quill/formats/header';
import Italic from 'quill/formats/italic';
import List from 'quill/formats/list';
import Strike from 'quill/formats/strike';
import Underline from 'quill/formats/underline';
import type { EditorCommand, EditorEvent, FormatName, FormatValue } from './messages';

declare global {
  interface Window {
    ReactNativeWebView?: { postMessage(text: string): void };
  }
}

// The editor needs these, and older web views lack them.
String.prototype.replaceAll ??= function (this: string, part: string, other: string) {
  return this.split(part).join(other);
} as typeof String.prototype.replaceAll;
Object.fromEntries ??= (entries: Iterable<readonly [PropertyKey, unknown]>) => {
  const all: Record<PropertyKey, unknown> = {};
  for (const [name, value] of entries) all[name] = value;
  return all;
};
window.queueMicrotask ??= (step) => void Promise.resolve().then(step);

/** Each character, line break and embedded object takes one place; the last line break comes on top. */
const MAX_LENGTH = 5000;

/** What a stored text can hold. Whatever else is pasted would be lost on saving, and so stays out. */
const FORMATS = {
  align: AlignClass,
  blockquote: Blockquote,
  bold: Bold,
  code: Code,
  'code-block': CodeBlock,
  direction: DirectionClass,
  header: Header,
  italic: Italic,
  list: List,
  strike: Strike,
  underline: Underline,
};

function post(event: EditorEvent) {
  const text = JSON.stringify(event);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else parent.postMessage(text, '*');
}

// A line aligned to the left says so itself, as the others do.
AlignClass.whitelist = ['left', 'right', 'center', 'justify'];
for (const [name, format] of Object.entries(FORMATS)) Quill.register(`formats/${name}`, format);

const quill = new Quill('#editor', {
  formats: Object.keys(FORMATS),
  modules: {
    uploader: { mimetypes: [] },
    // "1. " stays as typed: numbers that the editor made itself would be gone from the stored text.
    keyboard: { bindings: { 'list autofill': null } },
  },
});

// The key leads on to the next button, as everywhere.
delete quill.keyboard.bindings.Tab;
quill.root.addEventListener('keyup', ({ key, isComposing }) => {
  if (key === 'Escape' && !isComposing) post({ kind: 'leave' });
});

/** The content in plain elements: the editor's own lists and code blocks are known to nobody else. */
function readHtml(): string {
  const copy = quill.root.cloneNode(true) as HTMLElement;
  const all = (selector: string) => [...copy.querySelectorAll<HTMLElement>(selector)];

  for (const marker of all('.ql-ui')) marker.remove();
  for (const block of all('.ql-code-block-container')) {
    const code = document.createElement('pre');
    code.textContent = [...block.children].map((line) => line.textContent).join('\n');
    block.replaceWith(code);
  }
  for (const list of all('ol')) {
    let part: HTMLElement | undefined;
    for (const item of list.querySelectorAll('li')) {
      const name = item.dataset.list === 'ordered' ? 'OL' : 'UL';
      if (part?.tagName !== name) {
        part = document.createElement(name);
        list.before(part);
      }
      delete item.dataset.list;
      part.append(item);
    }
    list.remove();
  }
  // The editor's own place holders, and what hides in pasted texts. The non-joiner is a Persian letter's.
  return copy.innerHTML.replace(/\u200B|\u200D|\uFEFF/g, '');
}

quill.on('text-change', () => {
  const length = quill.getLength();
  if (length > MAX_LENGTH + 1) {
    quill.deleteText(MAX_LENGTH, length, 'silent');
    // To undo would bring back what is too long.
    quill.history.clear();
  }
  // No tool ends what a pasted line began: an emptied editor does.
  if (length === 1) quill.formatLine(0, 1, { header: false, blockquote: false }, 'silent');
  post({ kind: 'change', content: { html: readHtml(), text: quill.getText() } });
});

// A phone's keyboard composes each word, which the editor learns of only once it is finished. Whoever
// saves has written it before.
quill.root.addEventListener('input', () => {
  if (!quill.composition.isComposing) return;
  const text = quill.root.textContent ?? '';
  quill.root.classList.toggle('ql-blank', !text && quill.editor.isBlank());
  post({ kind: 'change', content: { html: readHtml(), text } });
});

// After "bold" was pressed, the editor would put the cursor back behind the first word a moment late: before the
// space that came with it.
quill.on('composition-before-end', () => {
  quill.selection.composing = false;
});

let lastFormats = '';
quill.on('editor-change', () => {
  const range = quill.getSelection();
  if (!range) return;
  const formats = quill.getFormat(range);
  const text = JSON.stringify(formats);
  if (text === lastFormats) return;
  lastFormats = text;
  post({ kind: 'formats', formats });
});

// The keyboard takes half of the page away, and with it the line that is written.
addEventListener('resize', () => {
  if (quill.hasFocus()) quill.scrollSelectionIntoView();
});

/** Gives the line at the cursor a value where it has none, behind the user's back. */
function setDefault(name: FormatName, value: FormatValue) {
  const { index } = quill.getSelection() ?? { index: 0 };
  const formats = quill.getFormat(index);
  if (name in formats || 'code-block' in formats) return;
  quill.formatLine(index, 1, name, value, 'silent');
}

/**
 * Else the keyboard would go on with a word in a line that a format has made anew, or write over one that was
 * refused. Leaving the text ends it.
 */
function finishWord() {
  if (!quill.composition.isComposing) return;
  quill.root.blur();
  quill.root.focus({ preventScroll: true });
}

/** Whoever was faster than the app has begun to write already, and goes on below the text that it brings. */
function bring(html: string) {
  const text = quill.clipboard.convert({ html });
  if (quill.getLength() > 1) quill.updateContents(text, 'api');
  else quill.setContents(text, 'silent');
}

function obey(command: EditorCommand) {
  if (command.kind === 'start') {
    for (const [name, color] of Object.entries(command.colors)) {
      document.documentElement.style.setProperty(`--${name}`, color);
    }
    quill.root.dataset.placeholder = command.placeholder;
    quill.root.role = 'textbox';
    quill.root.ariaLabel = command.placeholder;
    finishWord();
    queueMicrotask(() => bring(command.html));
  } else if (command.kind === 'lock') {
    finishWord();
    quill.enable(!command.isLocked);
  } else if (command.kind === 'format') {
    finishWord();
    // The editor takes the word over one step later.
    queueMicrotask(() => quill.format(command.name, command.value, 'user'));
  } else {
    setDefault(command.name, command.value);
    // It ends a start: whoever undoes what they wrote comes back to here, and no further.
    quill.history.clear();
  }
}

// A browser speaks to the window, a phone to the document.
for (const target of [window, document]) {
  target.addEventListener('message', (event) => obey(JSON.parse((event as MessageEvent).data)));
}
post({ kind: 'ready' });

/** All of the above, as the text of a script: the bundler puts it here. */
export default '' as string;
