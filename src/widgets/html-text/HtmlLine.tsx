/*
 * Draws one text block as a single native text with a nested one for each run, so that the runs
 * wrap together. The joined text settles the direction first; that goes into `writingDirection`,
 * the leading mark and `inDirection` for each run. A run's styles follow its tags from the
 * outermost in, so an inner element wins where two set the same thing.
 */
import { NativeText } from 'design-system';
import { directionMarks, inDirection } from 'design-system/foundation';
import { memo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { justify } from '#/platform/justify';
import { FOREIGN_TEXT } from '../html/foreignText';
import { useOutsideLink } from '../links/useOutsideLink';
import type { HtmlFlow, HtmlStyles } from './HtmlStyles';
import type { HtmlRun } from './readHtml';

interface HtmlLineProps {
  runs: HtmlRun[];
  textStyle: StyleProp<TextStyle>;
  flow: HtmlFlow;
  styles: HtmlStyles;
}

/** Code amid a line runs from the left, whatever it holds, and counts there as one sign. Each line ends it. */
const codeMarks = { start: '\u2066', end: '\u2069' };
const markLines = (code: string) => code.replace(/\n./g, `${codeMarks.end}$&${codeMarks.start}`);
/**
 * Takes `undefined` as no code, so the first and the last run of a line can open and close the
 * marks without a check of their own.
 */
const isCode = (run?: HtmlRun) => run?.tags.includes('code');

/** A text without blocks in it, and its links. */
export const HtmlLine = memo(function HtmlLine({ runs, textStyle, flow, styles }: HtmlLineProps) {
  const linkTo = useOutsideLink();
  // Joined, since one Persian letter in a later run keeps the whole line in its flow: "C++ و C#"
  // stays as it was, "Hello." turns to the left.
  const isForeign = FOREIGN_TEXT.test(runs.map(({ text }) => text).join(''));
  const direction = isForeign ? 'ltr' : flow.direction;
  // Only the direction changes for a foreign text; unless it is justified, it stays on the side
  // that the flow gives.
  const alignment = flow.align === 'justify' ? justify(direction) : { textAlign: flow.align };
  // Goes last into a link's styles, over the colour of a mark inside it and over the text's own
  // colours.
  const linkColor = styles.tags.a?.text?.color;
  return (
    <NativeText style={[textStyle, alignment, { writingDirection: direction }]}>
      {directionMarks[direction]}
      {runs.map(({ text, tags, href, colors }, index) => (
        <NativeText
          key={String(index)}
          {...(href && linkTo(href))}
          style={[
            tags.map((tag) => [looks[tag], styles.tags[tag]?.text]),
            styles.hasOwnColors && colors,
            !!href && !!linkColor && { color: linkColor },
          ]}
        >
          {isCode(runs[index]) && !isCode(runs[index - 1]) && codeMarks.start}
          {isCode(runs[index])
            ? markLines(inDirection(text, direction))
            : inDirection(text, direction)}
          {isCode(runs[index]) && !isCode(runs[index + 1]) && codeMarks.end}
        </NativeText>
      ))}
    </NativeText>
  );
});

/** What these elements say wherever they stand: a question may ask for the underlined word. */
const slanted: TextStyle = { fontStyle: 'italic' };
const underlined: TextStyle = { textDecorationLine: 'underline' };
const struck: TextStyle = { textDecorationLine: 'line-through' };
const looks: Partial<Record<string, TextStyle>> = {
  em: slanted,
  i: slanted,
  ins: underlined,
  u: underlined,
  del: struck,
  s: struck,
};
