/*
 * Draws a list of links to the pages around a course. The entries are worked out from the course
 * at each render, and each carries its route with the params, so a press only has to hand these on
 * to the navigation.
 */
import { AppText, Icon, type IconName, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { type Destination, useAppNavigation } from '#/core/navigation/useAppNavigation';
import { hasDownloadFiles } from '#/core/product/productTraits';
import type { Course } from '#/core/records/Course';
import { t } from '#/texts/t';

interface Entry {
  title: string;
  icon: IconName;
  /**
   * A tuple of route name and params, spread into the arguments of navigate.
   */
  destination: Destination;
}

/** The side pages of an owned course. */
export function MoreTab({ course }: { course: Course }) {
  const styles = useStyledTheme(createMoreTabStyles);
  const navigation = useAppNavigation();
  // The line between rows is drawn above each row but the first. The index counts the entries that
  // are left after filtering, so the top row has no line even when the attached files are missing.
  // Titles are the keys and must differ.
  return (
    <View style={styles.tab}>
      {getEntries(course).map(({ title, icon, destination }, index) => (
        <Pressable
          key={title}
          role="button"
          onPress={() => navigation.navigate(...destination)}
          style={[styles.row, index > 0 && styles.divided]}
        >
          <Icon name={icon} size={20} color="tertiary" />
          <AppText variant="Title_sm" style={styles.title}>
            {title}
          </AppText>
          <Icon name="ArrowLeft2" size={16} color="tertiary" />
        </Pressable>
      ))}
    </View>
  );
}

function getEntries(course: Course): Entry[] {
  const { product } = course;
  // The params of the comments page. The rate stays undefined for a product without a rating.
  const comments = {
    productId: product.id,
    productRate: product.rating?.rate,
    isOwn: true,
    course,
  };
  // The order here is the order on the screen. A course without files puts false in the first
  // place instead of an entry.
  const entries: (Entry | false)[] = [
    hasDownloadFiles(product) && {
      title: t('profile.attachedFiles'),
      icon: 'FolderFilezip1',
      destination: ['AttachedFiles', { course }],
    },
    {
      title: t('access.aboutCourse'),
      icon: 'DangerCircle',
      destination: ['AboutCourse', { course }],
    },
    { title: t('product.comments'), icon: 'Messages', destination: ['Comments', comments] },
  ];
  // Takes out that false, which also narrows the type to Entry[].
  return entries.filter((entry) => entry !== false);
}

const createMoreTabStyles = ({ border, color, spacing }: Theme) =>
  StyleSheet.create({
    tab: { paddingHorizontal: spacing.sds_16, paddingVertical: spacing.sds_24 },
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_8,
      paddingVertical: spacing.sds_16,
    },
    divided: { borderTopWidth: border.border_size_1, borderColor: color.border.divider },
    title: { flex: 1 },
  });
