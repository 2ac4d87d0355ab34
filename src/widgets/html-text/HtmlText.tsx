import { NativeText } from 'design-system';
import { directionMarks } from 'design-system/foundation';
import { memo, type ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { HtmlLine } from './HtmlLine';
import { HtmlPicture } from './HtmlPicture';
import type { HtmlFlow, HtmlStyles } from './HtmlStyles';
import { HtmlTable } from './HtmlTable';
import { type HtmlBlock, type HtmlBox, readHtml } from './readHtml';
import { useTextSoFar } from './useTextSoFar';

interface HtmlLook {
  styles: HtmlStyles;
  /** How an element flows that stands in another flow; without it only programs have a way of their own. */
  getFlow?: (box: HtmlBox, around: HtmlFlow) => HtmlFlow;
  /** In place of a plain picture. */
  drawPicture?: (box: HtmlBox) => ReactNode;
  /** Frames are drawn by it alone. */
  drawFrame?: (box: HtmlBox) => ReactNode;
}

const FROM_RIGHT: HtmlFlow = { direction: 'rtl', align: 'right' };
const FROM_LEFT: HtmlFlow = { direction: 'ltr', align: 'left' };

const flowOf = ({ tag }: HtmlBox, around: HtmlFlow) => (tag === 'pre' ? FROM_LEFT : around);

interface HtmlTextProps extends HtmlLook {
  html: string;
  flow?: HtmlFlow;
}

/** An HTML fragment of the server in native views. It runs no scripts. */
export function HtmlText({ html, flow = FROM_RIGHT, ...look }: HtmlTextProps) {
  const blocks = useTextSoFar(readHtml(html, Boolean(look.drawFrame)));
  return <Blocks {...look} blocks={blocks} textStyle={look.styles.text} flow={flow} />;
}

interface BlocksProps extends HtmlLook {
  blocks: HtmlBlock[];
  textStyle: StyleProp<TextStyle>;
  flow: HtmlFlow;
  /** Of the first one, in a list that counts. */
  firstNumber?: number;
}

const Blocks = ({ blocks, firstNumber, ...look }: BlocksProps) =>
  blocks.map((block, index) => {
    // The blocks of a text never change their order.
    const key = String(index);
    if (block.kind === 'text') return <HtmlLine key={key} runs={block.runs} {...look} />;
    const number = firstNumber === undefined ? undefined : firstNumber + index;
    return <Box key={key} box={block} number={number} {...look} />;
  });

interface BoxProps extends Omit<BlocksProps, 'blocks' | 'firstNumber'> {
  box: HtmlBox;
  /** In a list that counts. */
  number?: number;
}

const Box = memo(function Box({ box, number, ...look }: BoxProps) {
  const { tag, attributes, blocks } = box;
  const { styles, drawPicture, drawFrame } = look;
  const flow = (look.getFlow ?? flowOf)(box, look.flow);
  const own = styles.tags[tag];
  const content = blocks.length > 0 && (
    <Blocks
      {...look}
      blocks={blocks}
      firstNumber={tag === 'ol' ? firstNumberOf(box) : undefined}
      flow={flow}
      textStyle={[look.textStyle, own?.text]}
    />
  );

  switch (tag) {
    case 'iframe':
      return drawFrame?.(box);
    case 'img':
      if (drawPicture) return drawPicture(box);
      return <HtmlPicture uri={attributes.src ?? ''} alt={attributes.alt} style={own?.box} />;
    case 'table':
      return (
        <HtmlTable box={box} direction={flow.direction} style={own?.box}>
          {content}
        </HtmlTable>
      );
    case 'pre':
      return (
        <View style={own?.box}>
          <ScrollView horizontal showsHorizontalScrollIndicator={false}>
            <View>{content}</View>
          </ScrollView>
        </View>
      );
    case 'ul':
    case 'ol': {
      const side = flow.direction === 'rtl' ? 'paddingRight' : 'paddingLeft';
      return <View style={[{ [side]: styles.listIndent }, own?.box]}>{content}</View>;
    }
    case 'li':
      return (
        <View style={[rows[flow.direction], own?.box]}>
          <NativeText style={styles.marker}>
            {number === undefined ? '•' : `${directionMarks[flow.direction]}${number}.`}
          </NativeText>
          <View style={rows.item}>{content}</View>
        </View>
      );
    case 'tr':
      return <View style={[rows[flow.direction], own?.box]}>{content}</View>;
    case 'td':
    case 'th':
      return <View style={[{ flex: Number(attributes.colspan) || 1 }, own?.box]}>{content}</View>;
    default:
      return (
        <View {...(/^h[1-6]$/.test(tag) && HEADING)} style={own?.box}>
          {content}
        </View>
      );
  }
});

/** One thing to listen to: else Android drops the box and its role, or reads its texts once more. */
const HEADING = { role: 'heading', screenReaderFocusable: true } as const;

/** A list may go on after a picture or a code that parted it. */
const firstNumberOf = ({ attributes: { start = '' } }: HtmlBox) =>
  /^\d+$/.test(start) ? Number(start) : 1;

const rows = StyleSheet.create({
  rtl: { flexDirection: 'row-reverse' },
  ltr: { flexDirection: 'row' },
  item: { flex: 1 },
});
