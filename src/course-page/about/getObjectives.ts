import { decodeReferences } from '#/core/html/decodeReferences';
import type { Product } from '#/core/records/Product';

/** What a course teaches, as plain texts in their order. */
export function getObjectives(klo: Product['klo']): string[] {
  if (!Array.isArray(klo)) return [];
  return [...klo]
    .sort((one, other) => (one.priority ?? 0) - (other.priority ?? 0))
    .map(({ objective }) => toPlainText(objective ?? ''))
    .filter(Boolean);
}

const toPlainText = (html: string) =>
  decodeReferences(html.replace(/<[^>]*(>|$)/g, ''))
    .replaceAll('\u00a0', ' ')
    .trim();
