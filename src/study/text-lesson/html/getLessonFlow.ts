/*
 * Decides the direction and alignment of one HTML block, given the flow around it. Tags with a
 * fixed answer are settled first; the others take their direction from marks, then letters, then
 * the surroundings. The side follows that direction unless a mark or centred surroundings say
 * otherwise.
 */
import type { HtmlFlow } from '#/widgets/html-text/HtmlStyles';
import { type HtmlBox, textOfBlock } from '#/widgets/html-text/readHtml';
import { getTextDirection } from './textDirection';

const OWN_FLOW = new Set('p h1 h2 h3 h4 h5 h6 li ul ol blockquote div table td th'.split(' '));

/** The way of a block of a lesson: as its markup says, else as its text reads, else as what is around it. */
export function getLessonFlow(box: HtmlBox, around: HtmlFlow): HtmlFlow {
  // A program reads from the left in any language.
  if (box.tag === 'pre') return { direction: 'ltr', align: 'left' };
  if (box.tag === 'center') return { ...around, align: 'center' };
  if (!OWN_FLOW.has(box.tag)) return around;

  const direction = markedDirection(box) ?? readDirection(box) ?? around.direction;
  // Of the alignment around, only centring is taken over; any other gives way to the side of the
  // block's own direction.
  const isCentred = around.align === 'center';
  const side = direction === 'rtl' ? 'right' : 'left';
  return { direction, align: markedAlign(box) ?? (isCentred ? 'center' : side) };
}

function markedDirection({ attributes }: HtmlBox): HtmlFlow['direction'] | undefined {
  const { dir, class: names = '', style = '' } = attributes;
  const isMarked = (direction: string, side: string) =>
    dir === direction ||
    names.includes(`ql-direction-${direction}`) ||
    style.includes(`text-align: ${side}`) ||
    style.includes(`direction: ${direction}`);
  // Left is asked first, so it wins where the marks contradict each other.
  if (isMarked('ltr', 'left')) return 'ltr';
  return isMarked('rtl', 'right') ? 'rtl' : undefined;
}

function readDirection(box: HtmlBox) {
  const text = textOfBlock(box);
  // Blank text must not be asked for its direction: without letters it would count as rtl and hide
  // what is around.
  return text.trim() ? getTextDirection(text) : undefined;
}

/**
 * Allows any space after the colon, unlike the marks of direction: 'text-align:left' moves the
 * text but leaves its direction to its letters.
 */
const ALIGN = /(?:ql-align-|text-align:\s*)(left|right|center|justify)/;

function markedAlign({ attributes }: HtmlBox) {
  // The class is searched before the style, and an absent one turns into the word 'undefined',
  // which matches nothing.
  const [, align] = ALIGN.exec(`${attributes.class} ${attributes.style}`) ?? [];
  return align as HtmlFlow['align'] | undefined;
}
