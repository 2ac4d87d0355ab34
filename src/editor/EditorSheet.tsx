import { type ComponentProps, useEffect } from 'react';
import { loadEditorPage } from './page/loadEditorPage';
import { WritingSheet } from './WritingSheet';

type EditorSheetProps = Pick<
  ComponentProps<typeof WritingSheet>,
  'visible' | 'purpose' | 'onClose' | 'children'
>;

/** A sheet nearly as high as the screen. */
export function EditorSheet(sheet: EditorSheetProps) {
  useEffect(() => {
    // There at once when the sheet opens. A failure is met again then.
    loadEditorPage().catch(() => {});
  }, []);

  return (
    <WritingSheet
      {...sheet}
      snapPoint="95%"
      isEdgeToEdge
      // A swipe over the text scrolls the text, and must not take the sheet away with it.
      enableContentPanningGesture={false}
    />
  );
}
