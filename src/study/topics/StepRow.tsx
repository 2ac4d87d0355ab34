import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { formatStepDuration, getStepTitle } from '#/core/product/steps';
import type { Course } from '#/core/records/Course';
import type { CourseStep } from '#/core/records/CourseStep';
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
  return (
    <Pressable
      role="button"
      onPress={() => onPress(step)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <StepTypeIcon step={step} isCurrent={isCurrent} />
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
      {step.type === 'lesson' && <DownloadButton course={course} lesson={step} />}
    </Pressable>
  );
}

const createStepRowStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_12,
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_8,
    },
    pressed: { backgroundColor: color.bg.secondary },
    texts: { flex: 1 },
    facts: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_4 },
  });
