/*
 * Shows a person's photo over a subject's banner, then name, title and up to two counts. What
 * depends on the size stands in one table, and what depends on the theme comes from the style
 * factory; the two are joined where each element is drawn. The card takes no presses and keeps no
 * state.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ThousandSeparator } from '../digits';
import Icon, { type IconName } from '../icon/Icon';
import { AppImage } from '../image/AppImage';
import { labelsOf } from '../labels';
import { AppText } from '../text/AppText';
import { type Theme, useStyledTheme } from '../theme/theme';
import { CategoryBanner } from './CategoryBanner';

const defaultLabels = { coursesCount: 'تعداد آموزش', studentsCount: 'تعداد دانشجو' };

/**
 * The photo hangs over the lower edge of the banner and, being absolute, takes up no room, so the
 * header's minHeight has to hold it. In the large card it ends at 33 + 55 = 88 of 90, which is 20
 * below the banner of 68. In the small one it ends at 21 + 35 = 56 of 58. These numbers must be
 * changed together.
 */
const sizes = {
  large: {
    card: { minWidth: 259 },
    header: { minHeight: 90 },
    banner: 68,
    photo: { width: 55, height: 55, right: 9.5, top: 33, borderWidth: 3 },
    lines: 1,
    name: 'Title_lg',
    title: 'Body_md',
    icon: 18,
    row: 'Body_xsm',
  },
  small: {
    card: { width: 180 },
    header: { minHeight: 58 },
    banner: 43,
    photo: { width: 35, height: 35, right: 6, top: 21 },
    lines: 2,
    name: 'Title_sm',
    title: 'Body_xsm',
    icon: 16,
    row: 'Body_xxsm',
  },
} as const;

/**
 * Name and title keep their places when they are left out, while a missing count removes its row.
 */
interface InstructorCardProps {
  size?: keyof typeof sizes;
  /** A subject's key; it chooses the banner. */
  category?: string;
  imageUrl?: string;
  name?: string;
  title?: string;
  coursesCount?: number;
  studentsCount?: number;
  labels?: Partial<typeof defaultLabels>;
  style?: StyleProp<ViewStyle>;
}

export function InstructorCard({
  size = 'large',
  category,
  imageUrl,
  name,
  title,
  coursesCount,
  studentsCount,
  labels,
  style,
}: InstructorCardProps) {
  const styles = useStyledTheme(createInstructorCardStyles);
  const measures = sizes[size];
  const texts = labelsOf(defaultLabels, labels);

  // The test is against undefined and not for truth, so a count of 0 still gets its row. A missing
  // one yields false, which React does not draw. With 1200 the row ends in '1,200'.
  const row = (icon: IconName, label: string, count?: number) =>
    count !== undefined && (
      <View style={styles.row}>
        <AppText variant={measures.row} color="secondary">
          {label}: {ThousandSeparator(count)}
        </AppText>
        <Icon name={icon} size={measures.icon} color="secondary" />
      </View>
    );

  // Measures come after the themed styles and the owner's style comes last, so an owner can
  // override the width of either size.
  return (
    <View style={[styles.card, measures.card, style]}>
      <View style={measures.header}>
        <CategoryBanner category={category} height={measures.banner} />
        <AppImage source={imageUrl} resizeMode="cover" style={[styles.photo, measures.photo]} />
      </View>
      <View style={styles.names}>
        <AppText variant={measures.name} numberOfLines={measures.lines}>
          {name}
        </AppText>
        <AppText variant={measures.title} color="secondary" numberOfLines={measures.lines}>
          {title}
        </AppText>
      </View>
      {row('Book', texts.coursesCount, coursesCount)}
      {row('Graduated', texts.studentsCount, studentsCount)}
    </View>
  );
}

/**
 * The photo's border takes the colour of the card, so it looks like a gap cut out of the banner.
 * It has no width here: the large size sets one of 3, the small size none.
 */
const createInstructorCardStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sds_4,
      padding: spacing.sds_12,
      borderWidth: 1,
      borderColor: color.border.divider,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.primary,
    },
    photo: { position: 'absolute', borderColor: color.bg.primary, borderRadius: radius.full },
    names: { paddingVertical: spacing.sds_2 },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: spacing.sds_6,
    },
  });
