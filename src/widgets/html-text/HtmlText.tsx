import { NativeText } from 'design-system';
import { withSignsInPlace } from 'design-system/foundation';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { HtmlPicture } from './HtmlPicture';
import { type HtmlBlock, type HtmlBox, type HtmlRun, readHtml } from './readHtml';

export interface HtmlStyles {
  /** Of what stands in no element with a style of its own. */
  text: TextStyle;
  /** By the element's name. */
  tags: Partial<Record<string, { text?: TextStyle; box?: ViewStyle }>>;
  /** Of the bullets and numbers of lists. */
  marker: TextStyle;
  /** Texts keep the colours that they bring along. */
  hasOwnColors?: boolean;
}

/** Which way a text runs, and where its lines stand. */
export interface HtmlFlow {
  direction: 'rtl' | 'ltr';
  align: 'right' | 'left' | 'center' | 'justify';
}

interface HtmlLook {
  styles: HtmlStyles;
  onLinkPress: (address: string) => void;
  /** How an element flows that stands in another flow; without it only programs have a way of their own. */
  getFlow?: (box: HtmlBox, around: HtmlFlow) => HtmlFlow;
  /** Draws an element with what is in it, in place of the plain box. Frames are drawn by it alone. */
  draw?: Partial<Record<string, (box: HtmlBox, content: ReactNode, flow: HtmlFlow) => ReactNode>>;
}

const FROM_RIGHT: HtmlFlow = { direction: 'rtl', align: 'right' };
const FROM_LEFT: HtmlFlow = { direction: 'ltr', align: 'left' };

const flowOf = ({ tag }: HtmlBox, around: HtmlFlow) => (tag === 'pre' ? FROM_LEFT : around);

interface HtmlTextProps extends HtmlLook {
  html: string;
  flow?: HtmlFlow;
}

/** An HTML fragment of the server in native views. It runs no scripts. */
export const HtmlText = ({ html, flow = FROM_RIGHT, ...look }: HtmlTextProps) => (
  <Blocks
    blocks={readHtml(html, Boolean(look.draw?.iframe))}
    textStyle={look.styles.text}
    flow={flow}
    {...look}
  />
);

interface BlocksProps extends HtmlLook {
  blocks: HtmlBlock[];
  textStyle: StyleProp<TextStyle>;
  flow: HtmlFlow;
  parent?: HtmlBox;
}

const Blocks = ({ blocks, parent, ...look }: BlocksProps) =>
  blocks.map((block, index) => {
    // The blocks of a text never change their order.
    const key = String(index);
    if (block.kind === 'text') return <Line key={key} runs={block.runs} {...look} />;
    return <Box key={key} box={block} place={index} parent={parent} {...look} />;
  });

interface BoxProps extends Omit<BlocksProps, 'blocks'> {
  box: HtmlBox;
  place: number;
}

function Box({ box, place, parent, ...look }: BoxProps) {
  const { tag, attributes, blocks } = box;
  const flow = (look.getFlow ?? flowOf)(box, look.flow);
  const own = look.styles.tags[tag];
  const content = blocks.length > 0 && (
    <Blocks
      {...look}
      blocks={blocks}
      parent={box}
      flow={flow}
      textStyle={[look.textStyle, own?.text]}
    />
  );

  const draw = look.draw?.[tag];
  if (draw) return draw(box, content, flow);
  if (tag === 'img') {
    return <HtmlPicture uri={attributes.src ?? ''} alt={attributes.alt} style={own?.box} />;
  }
  return (
    <View
      role={/^h[1-6]$/.test(tag) ? 'heading' : undefined}
      style={[layouts[flow.direction][tag], spanOf(attributes.colspan), own?.box]}
    >
      {tag === 'li' && (
        <NativeText style={look.styles.marker}>
          {parent?.tag === 'ol' ? `${marks[flow.direction]}${firstNumberOf(parent) + place}.` : '•'}
        </NativeText>
      )}
      {tag === 'li' ? <View style={layoutStyles.item}>{content}</View> : content}
    </View>
  );
}

/** A list may go on after a picture or a code that parted it. */
const firstNumberOf = ({ attributes: { start = '' } }: HtmlBox) =>
  /^\d+$/.test(start) ? Number(start) : 1;

interface LineProps extends HtmlLook {
  runs: HtmlRun[];
  textStyle: StyleProp<TextStyle>;
  flow: HtmlFlow;
}

/** A line may begin with a word of the other direction, and still runs its own way. */
const marks = { rtl: '\u200F', ltr: '\u200E' };

/** Code amid a line runs from the left, whatever it holds, and counts there as one sign. */
const codeMarks = { start: '\u2066', end: '\u2069' };
const isCode = (run?: HtmlRun) => run?.tags.includes('code');

/** A line in another language than the text around it ends where that language has its full stop. */
const isForeign = (runs: HtmlRun[]) => {
  const text = runs.map((run) => run.text).join('');
  return /[a-z]/i.test(text) && !/[\u0590-\u08ff]/.test(text);
};

function Line({ runs, textStyle, flow, styles, onLinkPress }: LineProps) {
  const direction = isForeign(runs) ? 'ltr' : flow.direction;
  const mark = marks[direction];
  const linkColor = styles.tags.a?.text?.color;
  return (
    <NativeText style={[textStyle, { textAlign: flow.align, writingDirection: direction }]}>
      {mark}
      {runs.map(({ text, tags, href, colors }, index) => (
        <NativeText
          key={String(index)}
          role={href ? 'link' : undefined}
          onPress={href ? () => onLinkPress(href) : undefined}
          style={[
            tags.map((tag) => [looks[tag], styles.tags[tag]?.text]),
            styles.hasOwnColors && colors,
            !!href && !!linkColor && { color: linkColor },
          ]}
        >
          {isCode(runs[index]) && !isCode(runs[index - 1]) && codeMarks.start}
          {(direction === 'rtl' ? withSignsInPlace(text) : text).replaceAll('\n', `\n${mark}`)}
          {isCode(runs[index]) && !isCode(runs[index + 1]) && codeMarks.end}
        </NativeText>
      ))}
    </NativeText>
  );
}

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

const layoutStyles = StyleSheet.create({ item: { flex: 1 } });

const spanOf = (columns?: string) => !!columns && { flex: Number(columns) || 1 };

/** How elements place what is in them; all others stack it. */
const cells = { td: { flex: 1 }, th: { flex: 1 } } as const;
const layouts: Record<HtmlFlow['direction'], Partial<Record<string, ViewStyle>>> = {
  rtl: { ...cells, li: { flexDirection: 'row-reverse' }, tr: { flexDirection: 'row-reverse' } },
  ltr: { ...cells, li: { flexDirection: 'row' }, tr: { flexDirection: 'row' } },
};
