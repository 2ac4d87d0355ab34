import type { HtmlBox } from '#/widgets/html-text/readHtml';
import { declaredSize } from './declaredSize';

const [LOWEST, HIGHEST] = [200, 450];

/** How much room another site's page gets. Its attribute counts before its style, whatever unit it names. */
export function getFrameHeight(box: HtmlBox): number {
  const attribute = Number.parseFloat(box.attributes.height ?? '');
  const height = attribute || declaredSize(box, 'height') || 300;
  return Math.min(Math.max(height, LOWEST), HIGHEST);
}
