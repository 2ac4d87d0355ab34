import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { formatStepDuration } from '#/core/product/steps';
import type { LessonStep } from '#/core/records/CourseStep';
import { t } from '#/texts/t';

interface DownloadedLessonItemProps {
  lesson: LessonStep;
  isDeleting: boolean;
  onPress: () => void;
  onDelete: () => void;
}

export function DownloadedLessonItem({
  lesson,
  isDeleting,
  onPress,
  onDelete,
}: DownloadedLessonItemProps) {
  const styles = useStyledTheme(createDownloadedLessonItemStyles);
  const { id, name, duration, info } = lesson;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icon name="Video" size={24} color="tertiary" />
      <View style={styles.texts}>
        <AppText variant="Body_sm" numberOfLines={1}>
          {name}
        </AppText>
        <AppText variant="Body_xsm" color="tertiary">
          {formatStepDuration(duration || info?.duration) || '00:00'}
        </AppText>
      </View>
      <Pressable
        role="button"
        aria-label={t('access.deleteDownload')}
        testID={`deleteLessonBtn-${id}`}
        hitSlop={8}
        disabled={isDeleting}
        onPress={onDelete}
        style={({ pressed }) => (pressed || isDeleting) && styles.faint}
      >
        <Icon name="Delete" size={20} color="secondary" />
      </Pressable>
    </Pressable>
  );
}

const createDownloadedLessonItemStyles = ({ color, spacing }: Theme) =>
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
    faint: { opacity: 0.5 },
  });
