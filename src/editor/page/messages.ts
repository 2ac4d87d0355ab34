/** The names and values under which the editor keeps what a tool does to a text. */
export type FormatName = 'bold' | 'italic' | 'list' | 'code-block' | 'direction' | 'align';
export type FormatValue = string | boolean;
export type Formats = Partial<Record<string, unknown>>;

export interface EditorContent {
  html: string;
  text: string;
}

/** What the app tells the page. */
export type EditorCommand =
  | { kind: 'start'; html: string; placeholder: string; colors: Record<string, string> }
  /** Nothing can be written until it is unlocked. */
  | { kind: 'lock'; isLocked: boolean }
  /** A tool was pressed. */
  | { kind: 'format'; name: FormatName; value: FormatValue }
  /** For a line that says nothing itself. */
  | { kind: 'default'; name: FormatName; value: FormatValue };

/** What the page tells the app. */
export type EditorEvent =
  /** The page can be spoken to: it is new, or was loaded again. */
  | { kind: 'ready' }
  | { kind: 'change'; content: EditorContent }
  /** Escape was pressed. */
  | { kind: 'leave' }
  /** What is in effect at the cursor. */
  | { kind: 'formats'; formats: Formats };
