/*
 * Draws one trial lesson as a pressable row with its title and duration. It keeps no state: the
 * list tells it whether it is active and what a press does. The layout event is passed up as it
 * is, because the list scrolls by it.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { type LayoutChangeEvent, Pressable, StyleSheet } from 'react-native';
import { formatStepDuration, getStepTitle } from '#/core/product/steps';
import type { PreviewStep } from '#/core/records/PreviewCollection';

interface PreviewLessonRowProps {
  lesson: PreviewStep;
  /**
   * Drives the background, the icon's colour, the weight of the title and aria-current, so
   * assistive technology learns of the active lesson too.
   */
  isActive: boolean;
  onPress: () => void;
  /**
   * Belongs on the outermost view: y is measured from the parent, so an inner element would not
   * give the row's place in the list.
   */
  onLayout: (event: LayoutChangeEvent) => void;
}

export function PreviewLessonRow({ lesson, isActive, onPress, onLayout }: PreviewLessonRowProps) {
  const styles = useStyledTheme(createPreviewLessonRowStyles);
  return (
    <Pressable
      role="button"
      aria-current={isActive}
      onPress={onPress}
      onLayout={onLayout}
      style={[styles.row, isActive && styles.active]}
    >
      <Icon name="PlayRight" size={20} color={isActive ? 'brand' : 'primary'} />
      <AppText
        variant={isActive ? 'Title_md_medium' : 'Body_md'}
        numberOfLines={2}
        style={styles.title}
      >
        {getStepTitle(lesson)}
      </AppText>
      <AppText color="tertiary">{formatStepDuration(lesson.duration)}</AppText>
    </Pressable>
  );
}

/**
 * The title takes the room that icon and duration leave, and is cut after two lines.
 */
const createPreviewLessonRowStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      padding: spacing.sds_8,
      borderRadius: radius.rounded8,
    },
    active: { backgroundColor: color.bg.brandLight },
    title: { flex: 1 },
  });
