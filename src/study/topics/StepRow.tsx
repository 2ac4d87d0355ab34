/*
 * Lays out one step of a course as a row with the icon of its kind, its title and, where known,
 * its duration. A press on the row hands the step to onPress. The download button is passed to
 * RowWithButton separately and exists for lessons only, the one kind of step that DownloadButton
 * accepts.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { formatStepDuration, getStepTitle } from '#/core/product/steps';
import type { Course } from '#/core/records/Course';
import type { CourseStep } from '#/core/records/CourseStep';
import { RowWithButton } from '#/widgets/RowWithButton';
import { DownloadButton } from './DownloadButton';
import { StepTypeIcon } from './StepTypeIcon';

interface StepRowProps {
  course: Course;
  step: CourseStep;
  isCurrent: boolean;
  onPress: (step: CourseStep) => void;
}

export function StepRow({ course, step, isCurrent, onPress }: StepRowProps) {
  const styles = useStyledTheme(createStepRowStyles);
  // The duration is turned into a boolean first: React would render a bare 0, and React Native
  // allows no text outside a Text. The sign for a note shares the line of the duration.
  return (
    <RowWithButton
      onPress={() => onPress(step)}
      button={step.type === 'lesson' && <DownloadButton course={course} lesson={step} />}
    >
      <StepTypeIcon productId={course.product.id} step={step} isCurrent={isCurrent} />
      <View style={styles.texts}>
        <AppText variant="Body_sm">{getStepTitle(step)}</AppText>
        {!!step.duration && (
          <View style={styles.facts}>
            <AppText variant="Body_xsm" color="tertiary">
              {formatStepDuration(step.duration)}
            </AppText>
            {step.hasNote && <Icon name="Documentpencil" size={17} color="tertiary" />}
          </View>
        )}
      </View>
    </RowWithButton>
  );
}

const createStepRowStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    texts: { flex: 1 },
    facts: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_4 },
  });
