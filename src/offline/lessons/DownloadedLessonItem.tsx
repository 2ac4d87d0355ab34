/*
 * Draws one row for a downloaded lesson: its name, its duration and a delete button. It keeps no
 * state of its own; both presses go to the parent's callbacks, and the parent says whether this
 * lesson is being deleted.
 */
import { AppText, Icon } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { formatStepDuration } from '#/core/product/steps';
import type { LessonStep } from '#/core/records/CourseStep';
import { t } from '#/texts/t';
import { RowWithButton } from '#/widgets/RowWithButton';

interface DownloadedLessonItemProps {
  lesson: LessonStep;
  /**
   * Dims and disables the delete button alone; the row itself can still be pressed.
   */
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
  // A missing or zero duration gives way to the one in info, and if that yields no text either,
  // the row shows 00:00.
  const { id, name, duration, info } = lesson;
  return (
    <RowWithButton
      onPress={onPress}
      button={
        <Pressable
          role="button"
          aria-label={`${t('access.deleteDownload')} ${name ?? ''}`}
          testID={`deleteLessonBtn-${id}`}
          disabled={isDeleting}
          onPress={onDelete}
          style={({ pressed }) => [styles.deletion, (pressed || isDeleting) && styles.faint]}
        >
          <Icon name="Delete" size={20} color="secondary" />
        </Pressable>
      }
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
    </RowWithButton>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1 },
  // Larger than its sign, and no further in from the edge.
  deletion: { padding: 8, margin: -8 },
  faint: { opacity: 0.5 },
});
