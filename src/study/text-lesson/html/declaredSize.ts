import type { HtmlBox } from '#/widgets/html-text/readHtml';

/** The height and width that a tag gives in pixels; 0 for one that it doesn't. */
export function declaredSize({ attributes }: HtmlBox, side: 'width' | 'height'): number {
  const inStyle = new RegExp(`(?:^|[;\\s])${side}:([^;]+)`).exec(attributes.style ?? '')?.[1];
  return [inStyle, attributes[side], attributes[`data-${side}`]].map(toPixels).find(Boolean) ?? 0;
}

const toPixels = (text = '') => Number(/^\s*([\d.]+)\s*(?:px)?\s*$/.exec(text)?.[1] ?? 0);
