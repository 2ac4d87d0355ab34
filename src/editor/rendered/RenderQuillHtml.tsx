/*
 * Draws stored editor HTML with native text instead of a web view. `readQuillHtml` turns the HTML
 * into blocks, each with a kind, a direction and runs of text, and they pass through
 * `useTextSoFar` before they are drawn. The kind picks the frame: none for a line, a grey box for
 * code, a row with a bullet for an item. `Line` then draws the runs of whichever block it gets.
 */
import { AppText, commonStyles, NativeText, type Theme, useStyledTheme } from 'design-system';
import { directionMarks, inDirection } from 'design-system/foundation';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTextSoFar } from '#/widgets/html-text/useTextSoFar';
import { type QuillBlock, readQuillHtml } from './readQuillHtml';

/** What was written in the editor, drawn as the app's own text. */
export const RenderQuillHtml = memo(function RenderQuillHtml({ html = '' }: { html?: string }) {
  const styles = useStyledTheme(createRenderQuillHtmlStyles);
  const blocks = useTextSoFar(readQuillHtml(html));
  // Stands below the hooks, which have to run in the same order at each render, even when there is
  // no text.
  if (!html) return null;
  return (
    <View style={styles.container}>
      {blocks.map((block, index) => {
        // The lines of a text never change their order.
        const key = String(index);
        if (block.kind === 'line') return <Line key={key} {...block} />;
        if (block.kind === 'code') {
          return (
            <View key={key} style={styles.code}>
              <Line {...block} />
            </View>
          );
        }
        return (
          <View key={key} style={styles.item}>
            <View style={styles.bullet} />
            <Line {...block} />
          </View>
        );
      })}
    </View>
  );
});

const Line = memo(function Line({ kind, direction, runs }: QuillBlock) {
  const styles = useStyledTheme(createRenderQuillHtmlStyles);
  // The box behind code is the same light grey in any theme, so its text takes a fixed dark
  // colour. Its digits are not forced into Persian ones either.
  const isCode = kind === 'code';
  return (
    <AppText
      variant="Body_sm"
      color={isCode ? 'alwaysDark' : 'primary'}
      forcePersianNumbers={!isCode}
      style={[kind === 'item' && commonStyles.flex1, { writingDirection: direction }]}
    >
      {directionMarks[kind === 'item' ? 'rtl' : direction]}
      {runs.map((run, index) => {
        const text = inDirection(run.text, direction);
        // A plain run is a bare string and needs no key. The other looks, 'bold' and 'slanted',
        // are also the names of their styles, so a new look needs a style of that name.
        if (run.look === 'plain') return text;
        return (
          <NativeText key={String(index)} style={styles[run.look]}>
            {text}
          </NativeText>
        );
      })}
    </AppText>
  );
});

const createRenderQuillHtmlStyles = ({ color, radius, spacing, typography }: Theme) => {
  const { fontFamily, fontWeight } = typography.Headline_xxsm;
  return StyleSheet.create({
    container: { width: '100%', overflow: 'hidden' },
    item: { flexDirection: 'row-reverse', alignItems: 'flex-start', gap: spacing.sds_6 },
    bullet: {
      width: spacing.sds_4,
      height: spacing.sds_4,
      marginTop: spacing.sds_8,
      borderRadius: radius.full,
      backgroundColor: color.text.primary,
    },
    code: {
      paddingHorizontal: spacing.sds_8,
      borderRadius: radius.rounded4,
      backgroundColor: '#E9E9E9',
    },
    bold: { fontFamily, fontWeight },
    slanted: { fontStyle: 'italic', position: 'relative', top: -2 },
  });
};
