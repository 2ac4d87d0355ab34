import { cleanEditorHtml } from './clean-up/cleanEditorHtml';
import { hasSameContent } from './clean-up/hasSameContent';

/** What an editor holds before it is sent. */
export interface UnsentHtml {
  title?: string;
  html: string;
  /** What was being changed. */
  savedHtml: string;
}

/**
 * What an editor opens with: the words that were left there. Where the saved ones are others by now, they
 * stand before them: neither is to be lost for the other.
 */
export function goOnFrom(unsent: UnsentHtml | undefined, savedHtml: string): string {
  if (!unsent) return savedHtml;
  const html = cleanEditorHtml(unsent.html);
  if (unsent.savedHtml === savedHtml) return html;
  return hasSameContent(html, savedHtml) ? savedHtml : savedHtml + html;
}
