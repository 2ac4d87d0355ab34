/*
 * Draws blocks in place of a note's time and its lines of text. The blocks are positioned
 * absolutely, so they don't push each other: whoever changes one offset or height has to fit the
 * others by hand.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';

/** Stands for a note while it loads. */
export function NoteItemLoader() {
  const styles = useStyledTheme(createNoteItemLoaderStyles);
  return (
    <View style={styles.note}>
      <View style={[styles.block, styles.time]} />
      <View style={[styles.block, styles.line, { top: 60 }]} />
      <View style={[styles.block, styles.line, { top: 78 }]} />
      <View style={[styles.block, styles.lastLine]} />
    </View>
  );
}

const createNoteItemLoaderStyles = ({ border, color, name, radius }: Theme) => {
  // The three lines start at 60, 78 and 96 and are 11 high, so the last ends at 107 of the 130.
  // The long ones set both `left` and `right` and follow the available width, while the last has a
  // fixed one.
  const line = { height: 11, borderRadius: radius.full };
  return StyleSheet.create({
    note: {
      height: 130,
      borderBottomWidth: border.border_size_1,
      borderColor: color.border.default,
    },
    block: {
      position: 'absolute',
      right: 16,
      backgroundColor: name === 'light' ? '#E8EAED' : color.bg.secondary,
    },
    time: { top: 26, width: 80, height: 20, borderRadius: radius.full },
    line: { ...line, left: 44 },
    lastLine: { ...line, top: 96, width: 130 },
  });
};
