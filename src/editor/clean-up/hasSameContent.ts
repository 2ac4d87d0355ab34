import { sanitizeHtmlForApi } from './sanitizeHtmlForApi';

/** Whether two texts are the same once saved, though one comes from the platform and one from the editor. */
export const hasSameContent = (one: string, other: string): boolean =>
  inEditorsWords(one) === inEditorsWords(other);

const inEditorsWords = (html: string) =>
  sanitizeHtmlForApi(html)
    .replace(/(<\/?)b>/g, '$1strong>')
    .replace(/(<\/?)i>/g, '$1em>');
