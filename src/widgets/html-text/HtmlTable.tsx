/*
 * Draws a table in a sideways scroller and gives it the larger of two widths: what its columns
 * need, and the room that the outer view measures. The box only serves to count columns; the drawn
 * rows come as children.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RightToLeftScroller } from '../strip/RightToLeftScroller';
import type { HtmlBlock, HtmlBox } from './readHtml';

interface HtmlTableProps {
  box: HtmlBox;
  direction: 'rtl' | 'ltr';
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

const NARROWEST_COLUMN = 104;

/** A table as wide as the text; one with many columns scrolls sideways. */
export function HtmlTable({ box, direction, style, children }: HtmlTableProps) {
  // Zero until the first layout, when the columns alone set the width.
  const [room, setRoom] = useState(0);
  // Five columns need 520: in a room of 360 they scroll, in one of 800 they fill it.
  const width = countColumns(box) * NARROWEST_COLUMN;
  const table = <View style={[style, { width: Math.max(width, room) }]}>{children}</View>;

  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)} style={styles.room}>
      {direction === 'rtl' ? (
        <RightToLeftScroller>{table}</RightToLeftScroller>
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {table}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The longest row decides. It stops at a row, so a table inside a cell adds nothing.
 */
const countColumns = (block: HtmlBlock): number => {
  if (block.kind === 'text') return 0;
  if (block.tag === 'tr') return block.blocks.length;
  return Math.max(0, ...block.blocks.map(countColumns));
};

const styles = StyleSheet.create({ room: { width: '100%' } });
