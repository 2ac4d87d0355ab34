import { getFullName } from '#/core/getFullName';
import { plainTextOf } from '#/core/html/plainTextOf';
import type { Question } from '#/core/records/Question';
import { sanitizeHtmlForApi } from '#/editor/clean-up/sanitizeHtmlForApi';

/** A question as it is shown and edited; replies have no title. */
export interface QuestionDisplay {
  title: string;
  /** HTML. */
  body: string;
}

/** A question's title travels in its content, as a bold paragraph before the body. */
export function packQuestionContent(title: string, bodyHtml: string): string {
  const body = sanitizeHtmlForApi(bodyHtml);
  const escaped = title
    .trim()
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')
    .replaceAll('"', '&quot;')
    .replaceAll("'", '&#39;');
  return escaped ? `<p><strong>${escaped}</strong></p>${body}` : body;
}

/** A tag that never ends is read up to the end at once: looking for its end from each "<" takes ages. */
const OPENING_TAG = /<(?:p|h[1-6]|div|span)\b[^>]*(?:>|$)/gi;
const UP_TO_CLOSING_TAG = /(.*?)<\/(?:p|h[1-6]|div|span)>/isy;

/** Marked by another client; the mark holds wherever it stands. */
function readMarkedTitle(content: string): QuestionDisplay | undefined {
  const tags = [...content.matchAll(OPENING_TAG)];
  const opening = tags.find(([tag]) => /data-sv-question-title/i.test(tag));
  if (!opening) return;
  UP_TO_CLOSING_TAG.lastIndex = opening.index + opening[0].length;
  const [, title] = UP_TO_CLOSING_TAG.exec(content) ?? [];
  if (title === undefined) return;
  const body = content.slice(0, opening.index) + content.slice(UP_TO_CLOSING_TAG.lastIndex);
  return { title: plainTextOf(title), body: body.trim() };
}

/** The other forms of a title count only at the very start. */
const LEADING_TITLES = [
  /^<h([1-6])\b[^>]*>(?<title>.*?)<\/h\1>/is,
  /^<p\b[^>]*>\s*<(?:strong|b)\b[^>]*>(?<title>.*?)<\/(?:strong|b)>\s*<\/p>/is,
  /^<(?:strong|b)\b[^>]*>(?<title>.*?)<\/(?:strong|b)>/is,
];

/** Parts a stored content into title and body. */
export function unpackQuestionContent(stored: unknown): QuestionDisplay {
  const content = typeof stored === 'string' ? stored.trim() : '';
  const marked = readMarkedTitle(content);
  if (marked) return marked;
  for (const form of LEADING_TITLES) {
    const match = form.exec(content);
    const title = plainTextOf(match?.groups?.title ?? '');
    if (match && title) return { title, body: content.slice(match[0].length).trim() };
  }
  return { title: '', body: content };
}

/** In HTML blanks in a row are one. */
const foldBlanks = (text = '') => text.trim().replace(/\s+/g, ' ');

/** Some questions have a title of their own, which may stand in the content once more. */
export function getQuestionDisplay({ title, content = '' }: Question): QuestionDisplay {
  const ownTitle = foldBlanks(title);
  const packed = unpackQuestionContent(content);
  if (!ownTitle || foldBlanks(packed.title) === ownTitle) return packed;
  return { title: ownTitle, body: content };
}

/** Every reply under a question, each followed by those to it. */
export const flattenReplies = ({ replies = [] }: Question): Question[] =>
  replies.flatMap((reply) => [{ ...reply, replies: [] }, ...flattenReplies(reply)]);

export const getUserDisplayName = (user: Question['user'], fallback: string): string =>
  getFullName(user ?? {}) || fallback;
