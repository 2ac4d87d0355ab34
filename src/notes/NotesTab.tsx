/*
 * Shows a course's notes in two segments: the lesson's as one list, or the whole course's by
 * chapter. `useNotesTab` supplies the request, the notes, the sort and the handlers; the code here
 * picks what to draw and passes the whole `tab` object on to `NoteSheets`. Both segments lead to a
 * note's options through the same `sheets.openOptions`.
 */
import { SegmentControl, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { createFakeItems } from '#/core/product/placeholderItems';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { createNoteBox } from './createNoteBox';
import { EmptyNotes } from './EmptyNotes';
import { NoteChapterAccordion } from './NoteChapterAccordion';
import { NoteItemLoader } from './NoteItemLoader';
import { NoteList } from './NoteList';
import { NoteSheets } from './NoteSheets';
import { NotesToolbar } from './NotesToolbar';
import { type NotesTabProps, useNotesTab } from './useNotesTab';

/** What the learner wrote down while studying a course. */
export function NotesTab(props: NotesTabProps) {
  const tab = useNotesTab(props);
  const styles = useStyledTheme(createNotesTabStyles);
  const { segment, notes, groupedChapterNotes: chapters, sheets } = tab;
  // Each segment is judged by its own list: a lesson without notes is empty even when other
  // lessons have some. The toolbar goes away with an empty segment, but the segment control
  // depends on `hasAnyNote`, so the way to the other notes stays open.
  const isEmpty = (segment === 'all' ? chapters : notes).length === 0;

  // The empty message is handed to `AwaitedContent` together with the request, while the lists are
  // drawn outside it. `defaultOpen` is read when a chapter mounts, so a new sort order that moves
  // another chapter to the top does not open that one.
  return (
    <View style={[styles.tab, tab.request.isLoading && styles.loading]}>
      {tab.hasAnyNote && (
        <SegmentControl
          rtl
          size="xlg"
          items={[
            { key: 'lesson', label: t('access.notesTab.thisLessonNotes') },
            { key: 'all', label: t('access.notesTab.allNotes') },
          ]}
          value={segment}
          onChange={tab.handleSegmentChange}
        />
      )}
      <AwaitedContent
        {...tab.request}
        loader={createFakeItems(6).map(({ id }) => <NoteItemLoader key={id} />)}
      >
        {isEmpty && <EmptyNotes isOnlyLesson={segment === 'lesson' && tab.hasAnyNote} />}
      </AwaitedContent>
      {!isEmpty && (
        <NotesToolbar
          sortLabel={tab.sortOptions.find(({ id }) => id === tab.sort)?.title}
          onSortPress={sheets.openSorts}
          onExportPress={tab.handleExportNotes}
        />
      )}
      {segment === 'lesson' && !isEmpty && (
        <View style={styles.notes}>
          <NoteList notes={notes} onMorePress={sheets.openOptions} />
        </View>
      )}
      {segment === 'all' &&
        chapters.map((chapter, index) => (
          <NoteChapterAccordion
            key={chapter.chapterIndex}
            {...chapter}
            defaultOpen={index === 0}
            onMorePress={sheets.openOptions}
          />
        ))}
      <NoteSheets tab={tab} courseId={props.course.product.id} />
    </View>
  );
}

/**
 * `loading` comes later in the style array and takes away the gap and the side padding, so that
 * the loaders can reach the edges. `paddingBottom` stays, as it is more specific than `padding`.
 */
const createNotesTabStyles = (theme: Theme) =>
  StyleSheet.create({
    // The last note can be scrolled above the button that floats over the tab.
    tab: {
      gap: theme.spacing.sds_16,
      padding: theme.spacing.sds_16,
      paddingBottom: theme.spacing.sds_80,
    },
    loading: { gap: theme.spacing.sds_0, padding: theme.spacing.sds_0 },
    notes: createNoteBox(theme),
  });
