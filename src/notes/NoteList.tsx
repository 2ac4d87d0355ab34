/*
 * Draws notes in the order given, without sorting or framing them; that is left to whoever holds
 * the list. An empty list draws nothing.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Note } from '#/core/records/Note';
import { useDrawnSoFar } from '#/widgets/useDrawnSoFar';
import { NoteCard } from './NoteCard';

interface NoteListProps {
  notes: Note[];
  onMorePress: (id: number) => void;
}

/** Notes under each other, with a line between them. */
export function NoteList({ notes, onMorePress }: NoteListProps) {
  const styles = useStyledTheme(createNoteListStyles);
  // The slice takes notes from the start, so a smaller count shortens the list without changing
  // its order. The divider goes with the note below it: three notes get two lines, and none hangs
  // under the last.
  const drawnCount = useDrawnSoFar(notes.length);
  return notes.slice(0, drawnCount).map((note, index) => (
    <Fragment key={note.id}>
      {index > 0 && <View style={styles.divider} />}
      <NoteCard note={note} onMorePress={onMorePress} />
    </Fragment>
  ));
}

const createNoteListStyles = ({ border, color }: Theme) =>
  StyleSheet.create({
    divider: { height: border.border_size_1, backgroundColor: color.border.default },
  });
