/*
 * Draws one chapter as a box whose header opens and closes the list of its steps, with a box
 * inside for each step and its notes. The chapter's data comes ready grouped through the props;
 * just the open state lives here. A press on a note's options passes through `NoteList` to the
 * parent's `onMorePress`.
 */
import {
  AppText,
  commonStyles,
  Icon,
  type Theme,
  toPersianDigits,
  useStyledTheme,
} from 'design-system';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { t } from '#/texts/t';
import { createNoteBox } from './createNoteBox';
import type { NoteChapterGroup } from './groupChapterNotes';
import { NoteList } from './NoteList';

/**
 * Taking over the fields of `NoteChapterGroup` lets a parent spread a group straight into the
 * props.
 */
interface NoteChapterAccordionProps extends NoteChapterGroup {
  /**
   * Read on mount only: a later change neither opens nor closes the chapter.
   */
  defaultOpen?: boolean;
  onMorePress: (id: number) => void;
}

/** A chapter with the notes on each of its steps. */
export function NoteChapterAccordion({
  chapterIndex,
  chapterTitle,
  steps,
  defaultOpen = false,
  onMorePress,
}: NoteChapterAccordionProps) {
  const styles = useStyledTheme(createNoteChapterAccordionStyles);
  // Each chapter keeps its own state, so several can be open at once. While one is closed its
  // steps are not mounted, which saves rendering their notes; opening it again mounts them anew.
  const [isOpen, setIsOpen] = useState(defaultOpen);

  return (
    <View style={styles.box}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        activeOpacity={0.7}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <AppText variant="Title_md_medium" style={commonStyles.flex1}>
          {`\u200F${toPersianDigits(String(chapterIndex))}. ${chapterTitle}`}
        </AppText>
        <Icon name={isOpen ? 'ArrowUp2' : 'ArrowDown2'} size={20} color="secondary" />
      </TouchableOpacity>
      {isOpen && (
        <View style={styles.steps}>
          {steps.map(({ step, stepIndex, title, notes }) => (
            <View key={step.id} style={styles.box}>
              <AppText variant="Title_sm" style={styles.stepTitle}>
                {'\u200F'}
                {title}
                <AppText variant="Title_sm" color="tertiary">
                  {' | '}
                </AppText>
                <AppText variant="Title_sm" color="secondary">
                  {t('access.notesTab.lessonNumber', { n: toPersianDigits(String(stepIndex)) })}
                </AppText>
              </AppText>
              <NoteList notes={notes} onMorePress={onMorePress} />
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The same frame serves the chapter and the steps inside it. The steps need no padding at the top,
 * as the header's own already sets them apart.
 */
const createNoteChapterAccordionStyles = (theme: Theme) => {
  const { border, color, spacing } = theme;
  return StyleSheet.create({
    box: createNoteBox(theme),
    header: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      padding: spacing.sds_16,
    },
    steps: { gap: spacing.sds_12, padding: spacing.sds_12, paddingTop: spacing.sds_0 },
    stepTitle: {
      padding: spacing.sds_12,
      borderBottomWidth: border.border_size_1,
      borderColor: color.border.default,
    },
  });
};
