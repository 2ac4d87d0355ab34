/*
 * Draws a table that fills the text's width and scrolls sideways if its columns need more. The
 * outer view measures the room, the rows are counted for their columns, and the larger width wins.
 * The direction of the text decides which scroller holds the table.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import type { HtmlFlow } from '#/widgets/html-text/HtmlText';
import type { HtmlBlock, HtmlBox } from '#/widgets/html-text/readHtml';
import { RightToLeftScroller } from '#/widgets/strip/RightToLeftScroller';

interface LessonTableProps {
  box: HtmlBox;
  flow: HtmlFlow;
  style?: ViewStyle;
  children: ReactNode;
}

const NARROWEST_COLUMN = 104;

/** A table as wide as the text; one with many columns scrolls sideways. */
export function LessonTable({ box, flow, style, children }: LessonTableProps) {
  // 0 until the first layout, so the columns alone set the width at first.
  const [room, setRoom] = useState(0);
  // Five columns ask for 520: in a room of 360 the table scrolls, in one of 680 it stretches to
  // fill it.
  const width = countColumns(box) * NARROWEST_COLUMN;
  const table = <View style={[style, { width: Math.max(width, room) }]}>{children}</View>;

  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)} style={styles.room}>
      {flow.direction === 'rtl' ? (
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
 * Finds the longest row at any depth. It stops at a row, so a table inside a cell adds no columns.
 * The leading 0 matters for a tag without blocks, where Math.max of nothing would be -Infinity.
 */
const countColumns = (block: HtmlBlock): number => {
  if (block.kind === 'text') return 0;
  if (block.tag === 'tr') return block.blocks.length;
  return Math.max(0, ...block.blocks.map(countColumns));
};

const styles = StyleSheet.create({ room: { width: '100%' } });
