import { NativeText } from 'design-system';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { HtmlPicture } from './HtmlPicture';
import { type HtmlBlock, type HtmlRun, readHtml } from './readHtml';

export interface HtmlStyles {
  /** Of what stands in no element with a style of its own. */
  text: TextStyle;
  /** By the element's name. */
  tags: Partial<Record<string, { text?: TextStyle; box?: ViewStyle }>>;
  /** Of the bullets and numbers of lists. */
  marker: TextStyle;
}

interface HtmlLook {
  styles: HtmlStyles;
  onLinkPress: (address: string) => void;
}

/** A right-to-left HTML fragment of the server in native views. It runs no scripts. */
export const HtmlText = ({ html, ...look }: HtmlLook & { html: string }) => (
  <Blocks blocks={readHtml(html)} textStyle={look.styles.text} {...look} />
);

interface BlocksProps extends HtmlLook {
  blocks: HtmlBlock[];
  textStyle: StyleProp<TextStyle>;
  parentTag?: string;
}

const Blocks = ({ blocks, parentTag, ...look }: BlocksProps) =>
  blocks.map((block, index) => {
    // The blocks of a text never change their order.
    const key = String(index);
    if (block.kind === 'text') return <Line key={key} runs={block.runs} {...look} />;
    if (block.kind === 'picture') {
      return <HtmlPicture key={key} uri={block.uri} style={look.styles.tags.img?.box} />;
    }

    const { tag } = block;
    const own = look.styles.tags[tag];
    const inner = (
      <Blocks
        {...look}
        blocks={block.blocks}
        parentTag={tag}
        textStyle={[look.textStyle, own?.text]}
      />
    );
    return (
      <View key={key} style={[layouts[tag], own?.box]}>
        {tag === 'li' && (
          <NativeText style={look.styles.marker}>
            {parentTag === 'ol' ? `\u200F${index + 1}.` : '•'}
          </NativeText>
        )}
        {tag === 'li' ? <View style={styles.item}>{inner}</View> : inner}
      </View>
    );
  });

interface LineProps extends HtmlLook {
  runs: HtmlRun[];
  textStyle: StyleProp<TextStyle>;
}

const Line = ({ runs, textStyle, styles: { tags }, onLinkPress }: LineProps) => (
  <NativeText style={[textStyle, styles.line]}>
    {/* A line may begin with a Latin word, and still runs from the right. */}
    {'\u200F'}
    {runs.map(({ text, tags: around, href }, index) => (
      <NativeText
        key={String(index)}
        role={href ? 'link' : undefined}
        onPress={href ? () => onLinkPress(href) : undefined}
        style={around.map((tag) => tags[tag]?.text)}
      >
        {text}
      </NativeText>
    ))}
  </NativeText>
);

const styles = StyleSheet.create({
  line: { textAlign: 'right' },
  item: { flex: 1 },
});

/** How elements place what is in them; all others stack it. */
const layouts: Partial<Record<string, ViewStyle>> = {
  li: { flexDirection: 'row-reverse' },
  tr: { flexDirection: 'row-reverse' },
  td: { flex: 1 },
  th: { flex: 1 },
};
