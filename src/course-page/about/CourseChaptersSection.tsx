/*
 * Lists the chapters as foldable rows with their lessons inside, and after them one more row for
 * attached files. Which rows are open is held here in a single state; ChapterRow only shows it and
 * reports presses. A press on a lesson that may be tried goes out through `onPlayLesson`, together
 * with the whole list of such lessons. The line above the card gives the counts and, while
 * something is open, a button that closes everything.
 */
import { AppButton, AppText, type Theme, useStyledTheme } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CourseSection } from '#/catalogue/course/CourseSection';
import { getChapterPrefix } from '#/core/product/getChapterPrefix';
import { getLessonDuration, getStepIconName, getStepTitle } from '#/core/product/steps';
import type { PreviewCollection, PreviewStep } from '#/core/records/PreviewCollection';
import type { Product } from '#/core/records/Product';
import { t } from '#/texts/t';
import { getAttachedFileNames } from './attachedFiles';
import { ChapterRow } from './ChapterRow';
import { LessonRow } from './LessonRow';
import { getPreviewSteps, isPreview } from './previewChapters';

interface CourseChaptersSectionProps {
  /**
   * Read only for its lesson count and its attached files. The count is shown as the record gives
   * it, not added up from the chapters, and a missing one shows as 0.
   */
  product: Product;
  /**
   * A chapter is known by its position here: the index is its React key, its place in the open
   * groups and the source of its prefix.
   */
  chapters: readonly PreviewCollection[];
  /** Plays a lesson that visitors may try; `steps` are all of them. */
  onPlayLesson: (step: PreviewStep, steps: PreviewStep[]) => void;
}

/** What is taught, chapter by chapter. */
export function CourseChaptersSection({
  product,
  chapters,
  onPlayLesson,
}: CourseChaptersSectionProps) {
  const styles = useStyledTheme(createChaptersStyles);
  // Chapters are held by index and the row of files by its own word. The initial value is worked
  // out on the first render only, so chapters that change later don't reopen anything. An
  // unexpanded chapter gives an empty array, which flatMap drops: expanded flags of true, false,
  // true give [0, 2]. The row of files starts closed.
  const [openGroups, setOpenGroups] = useState<readonly (number | 'files')[]>(() =>
    chapters.flatMap(({ expanded }, index) => (expanded ? index : [])),
  );
  // These are text keys, to be translated when drawn. With none of them the last row is left out.
  const files = getAttachedFileNames(product);

  // Makes the two props that tie a ChapterRow to the shared state, ready to be spread into it.
  const foldable = (group: number | 'files') => {
    const isOpen = openGroups.includes(group);
    // Builds a new array instead of changing the old one, because React skips a state that is the
    // same object. From [0, 2], a press on 2 gives [0] and a press on the files gives [0, 2,
    // 'files']. Other open rows stay open.
    const onToggle = () =>
      setOpenGroups(isOpen ? openGroups.filter((one) => one !== group) : [...openGroups, group]);
    return { isOpen, onToggle };
  };

  return (
    <CourseSection title={t('course.topics')}>
      <View style={styles.summary}>
        <AppText variant="Body_sm" color="secondary">
          {t('course.chaptersAndLessons', {
            chapters: chapters.length,
            lessons: product.lessons_count ?? 0,
          })}
        </AppText>
        {openGroups.length > 0 && (
          <AppButton
            title={t('course.closeAllSections')}
            appearance="textAction"
            onPress={() => setOpenGroups([])}
            style={styles.closeAll}
          />
        )}
      </View>
      <View style={styles.card}>
        {chapters.map((chapter, index) => (
          <ChapterRow
            key={index}
            title={`${t('course.chapter')}  ${getChapterPrefix(index)}: ${chapter.name ?? ''}`}
            {...foldable(index)}
          >
            {chapter.steps?.map((step) => (
              <LessonRow
                key={step.id}
                icon={getStepIconName(step.type)}
                title={getStepTitle(step)}
                length={getLessonDuration(step) ?? t('course.textLesson')}
                isPreview={isPreview(step)}
                onPress={() => {
                  // LessonRow lets a press through when the step has the address field at all, so
                  // the value is checked here before playing. The list handed over spans all the
                  // chapters, not just this one.
                  if (step.online_link_480) onPlayLesson(step, getPreviewSteps(chapters));
                }}
              />
            ))}
          </ChapterRow>
        ))}
        {files.length > 0 && (
          <ChapterRow title={t('course.attachedFiles')} {...foldable('files')}>
            {files.map((titleKey) => (
              <LessonRow key={titleKey} icon="Documentpaper3lines" title={t(titleKey)} />
            ))}
          </ChapterRow>
        )}
      </View>
    </CourseSection>
  );
}

/**
 * The card's background is the divider colour, so each row has to paint its own background; a
 * transparent one would show that colour over its whole area. The hidden overflow cuts the rows to
 * the rounded corners.
 */
const createChaptersStyles = ({ border, color, radius }: Theme) =>
  StyleSheet.create({
    summary: {
      minHeight: 32,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    // Its words, not its empty box, stand at the edge of the card.
    closeAll: { marginLeft: -14 },
    card: {
      overflow: 'hidden',
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded12,
      // Shows through between the chapters as their dividers.
      gap: border.border_size_1,
      backgroundColor: color.border.default,
    },
  });
