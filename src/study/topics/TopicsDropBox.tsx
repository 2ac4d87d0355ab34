/*
 * Shows a chapter as a title that folds its steps in and out. Each chapter keeps its own open
 * state, so opening one leaves the others as they are. The rows come from getListedSteps and exist
 * only while the chapter is open, so a closed one runs none of their hooks. A pressed step goes up
 * through onPressItem.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Course } from '#/core/records/Course';
import type { CourseChapter } from '#/core/records/CourseChapter';
import type { CourseStep } from '#/core/records/CourseStep';
import { t } from '#/texts/t';
import { getListedSteps } from './getListedSteps';
import { StepRow } from './StepRow';

interface TopicsDropBoxProps {
  course: Course;
  topic: CourseChapter;
  /** The first chapter starts open. */
  index: number;
  currentStepId?: number;
  onPressItem: (step: CourseStep) => void;
}

/** Begins the name of what is added to a course, which is no chapter of its own. */
const SUPPLEMENTS = 'راهنمایی ادامه مسیر';

export function TopicsDropBox({
  course,
  topic,
  index,
  currentStepId,
  onPressItem,
}: TopicsDropBoxProps) {
  const styles = useStyledTheme(createTopicsDropBoxStyles);
  // The index counts only for the first render; from then on the presses decide.
  const [isOpen, setIsOpen] = useState(index === 0);
  // The defaults stand in for undefined, on which the search in the name and the count of the
  // steps below would fail.
  const { name = '', steps = [] } = topic;
  // Found anywhere in the name, the phrase has the whole name replaced by the translated title.
  const title = name.includes(SUPPLEMENTS) ? t('access.complementContent') : name;

  // The title begins with a right-to-left mark, so that the number keeps its place even before a
  // Latin name; index 0 gives '1.'.
  return (
    <View style={index > 0 && styles.divided}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={[styles.title, isOpen && styles.openTitle]}
      >
        <AppText
          variant="Headline_xsm"
          color={isOpen ? 'brandSelect' : 'primary'}
          style={styles.name}
        >
          {`\u200F${index + 1}. ${title}`}
        </AppText>
        {steps.length > 0 && (
          <Icon name={isOpen ? 'ArrowUp2' : 'ArrowDown2'} size={20} color="tertiary" />
        )}
      </Pressable>
      {isOpen &&
        getListedSteps(topic).map((step) => (
          <StepRow
            key={step.id}
            course={course}
            step={step}
            isCurrent={step.id === currentStepId}
            onPress={onPressItem}
          />
        ))}
    </View>
  );
}

const createTopicsDropBoxStyles = ({ border, color, spacing }: Theme) =>
  StyleSheet.create({
    divided: { borderTopWidth: border.border_size_1, borderColor: color.border.card },
    title: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      padding: spacing.sds_16,
    },
    openTitle: { backgroundColor: color.bg.brandLight },
    name: { flex: 1 },
  });
