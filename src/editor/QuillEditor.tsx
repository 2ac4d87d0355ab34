import { type Theme, useStyledTheme } from 'design-system';
import { type ReactNode, Suspense, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDelayedCallback } from '#/core/useDelayedCallback';
import { HtmlFrame, type HtmlFrameProps } from '#/platform/HtmlFrame';
import { cleanEditorHtml } from './clean-up/cleanEditorHtml';
import { isStringEmptyWithZw } from './clean-up/isStringEmptyWithZw';
import { EditorToolbar } from './EditorToolbar';
import { loadEditorPage } from './page/loadEditorPage';
import type { EditorContent } from './page/messages';
import { useHostedEditor } from './useHostedEditor';

interface QuillEditorProps {
  placeholder?: string;
  /** HTML to begin with; a later one changes nothing. */
  defaultValue?: string;
  /** What it holds is being saved: nothing can be added that would be lost. */
  isLocked?: boolean;
  /** Stands between the tools and the text. */
  children?: ReactNode;
  /** Escape was pressed in the text. */
  onLeave?: () => void;
  /** Told of every change, before anything else. */
  onStartTyping?: () => void;
  /** Gets the editor's HTML as it is, or nothing where none of it can be seen, at every change. */
  onChange?: (html: string) => void;
  /** Gets the cleaned HTML once nothing has changed for a moment. */
  onChangeDebounced?: (html: string, text: string, isEmpty: boolean) => void | Promise<void>;
}

const REPORT_DELAY_MS = 700;

/** Where notes and questions are written: right to left, with formats. Fills its parent. */
export function QuillEditor({
  placeholder = '',
  defaultValue = '',
  isLocked = false,
  children,
  onLeave,
  onStartTyping,
  onChange,
  onChangeDebounced,
}: QuillEditorProps) {
  const styles = useStyledTheme(createQuillEditorStyles);

  const report = useDelayedCallback(async ({ html, text }: EditorContent) => {
    const cleaned = cleanEditorHtml(html);
    await onChangeDebounced?.(cleaned, text, !cleaned || isStringEmptyWithZw(text));
  }, REPORT_DELAY_MS);

  const { frame, editorRef, formats, handleMessage } = useHostedEditor({
    placeholder,
    defaultValue,
    isLocked,
    onLeave,
    onContentChange(content) {
      onStartTyping?.();
      onChange?.(isStringEmptyWithZw(content.text) ? '' : content.html);
      report(content);
    },
  });

  return (
    <View style={styles.container}>
      <EditorToolbar editorRef={editorRef} formats={formats} />
      {children}
      <View style={styles.text}>
        <Suspense>
          <EditorPage ref={frame} onMessage={handleMessage} />
        </Suspense>
      </View>
    </View>
  );
}

const EditorPage = (props: Omit<HtmlFrameProps, 'html'>) => (
  <HtmlFrame html={use(loadEditorPage())} hasOwnScroll {...props} />
);

export const createQuillEditorStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    container: { flex: 1, backgroundColor: color.bg.primary },
    text: { flex: 1, marginTop: spacing.sds_8 },
  });
