/*
 * Shows a centred title and a description in the notes' frame where there is nothing to list. The
 * title speaks of the lesson or of the course depending on `isOnlyLesson`; the description is the
 * same for both.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { createNoteBox } from './createNoteBox';

/** `isOnlyLesson` says that other lessons have notes. */
export function EmptyNotes({ isOnlyLesson }: { isOnlyLesson: boolean }) {
  const styles = useStyledTheme(createEmptyNotesStyles);
  return (
    <View style={styles.box}>
      <AppText variant="Title_md_medium" textAlign="center">
        {t(isOnlyLesson ? 'access.notesTab.emptyLessonTitle' : 'access.notesTab.emptyCourseTitle')}
      </AppText>
      <AppText variant="Body_sm" color="secondary" textAlign="center">
        {t('access.notesTab.emptyDescription')}
      </AppText>
    </View>
  );
}

/**
 * The frame brings the border and the background but no padding, so the box adds its own.
 */
const createEmptyNotesStyles = (theme: Theme) =>
  StyleSheet.create({
    box: {
      ...createNoteBox(theme),
      gap: theme.spacing.sds_8,
      paddingVertical: theme.spacing.sds_32,
      paddingHorizontal: theme.spacing.sds_24,
    },
  });
