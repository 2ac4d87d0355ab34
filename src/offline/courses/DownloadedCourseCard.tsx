/*
 * Draws one downloaded course as a card with its title, teachers, size and number of videos, and a
 * delete button on top. The card and the button are siblings within a plain `View`, so each press
 * reaches just one of the two callbacks. The button is positioned absolutely, and the title keeps
 * a margin free for it. The card holds no state: the size is measured elsewhere and handed in.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { getInstructorNames } from '#/core/product/getInstructorNames';
import { t } from '#/texts/t';
import { formatDownloadedSize } from '../formatDownloadedSize';
import type { DownloadedCourse } from '../useOfflineProducts';

interface DownloadedCourseCardProps {
  /**
   * Its `lessonIds` are counted for the number of videos, so that follows what is on the device
   * and not the length of the whole course.
   */
  course: DownloadedCourse;
  /** Bytes; missing until it is measured. */
  totalSize?: number;
  onPress: () => void;
  /**
   * Only reports the press; whoever renders the card has to ask for confirmation.
   */
  onDeletePress: () => void;
}

/**
 * Shared by the icon and the title's margin. A larger icon thereby widens the space that the title
 * leaves free.
 */
const DELETE_SIZE = 18;

export function DownloadedCourseCard({
  course: { product, lessonIds },
  totalSize,
  onPress,
  onDeletePress,
}: DownloadedCourseCardProps) {
  const styles = useStyledTheme(createDownloadedCourseCardStyles);
  // When this comes out empty, the whole row is left out, icon included, so that no gap remains in
  // the card.
  const instructors = getInstructorNames(product.product);
  return (
    <View>
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      >
        <AppText variant="Title_md_medium" numberOfLines={2} style={styles.title}>
          {product.product.title}
        </AppText>
        {!!instructors && (
          <View style={styles.row}>
            <Icon name="Userboard" size={17} color="tertiary" />
            <AppText variant="Body_sm" color="secondary" numberOfLines={1} style={styles.names}>
              {instructors}
            </AppText>
          </View>
        )}
        <View style={styles.row}>
          <AppText variant="Body_sm" color="secondary">
            {formatDownloadedSize(totalSize)}
          </AppText>
          <AppText variant="Body_sm" color="tertiary">
            |
          </AppText>
          <AppText variant="Body_sm" color="secondary">
            {`${lessonIds.length} ویدیو`}
          </AppText>
        </View>
      </Pressable>
      <Pressable
        role="button"
        aria-label={`${t('profile.deleteAllLessons')} ${product.product.title ?? ''}`}
        onPress={onDeletePress}
        style={styles.deletion}
      >
        <Icon name="Delete" size={DELETE_SIZE} color="secondary" />
      </Pressable>
    </View>
  );
}

/**
 * Rows run in reverse, so the icon or the size, first in the markup, stands at the opposite end.
 * `names` takes the remaining width, which lets a long list of teachers be cut to one line beside
 * the icon. The delete button is pinned to the top left, the same side as the title's margin.
 */
const createDownloadedCourseCardStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sds_8,
      padding: spacing.sds_16,
      borderWidth: border.border_size_1,
      borderColor: color.border.card,
      borderRadius: radius.rounded12,
    },
    pressed: { backgroundColor: color.bg.secondary },
    row: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    // The button lies over the card: nothing to press may hold another.
    title: { marginLeft: DELETE_SIZE + spacing.sds_8 },
    deletion: {
      position: 'absolute',
      top: spacing.sds_10,
      left: spacing.sds_8,
      padding: spacing.sds_8,
    },
    names: { flex: 1 },
  });
