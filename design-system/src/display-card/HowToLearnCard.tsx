/*
 * Lays three sheets over one another, slightly shifted, and puts a picture, a title, two counts
 * and a button on the front one. The sheet and its button share one press handler, which hands the
 * slug to the owner. Count decides by itself whether and how a number is shown, and takes its
 * styles from the same factory as the card.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { AppButton } from '../button/AppButton';
import { ThousandSeparator } from '../digits';
import Icon, { type IconName } from '../icon/Icon';
import { AppImage } from '../image/AppImage';
import { labelsOf } from '../labels';
import { AppText } from '../text/AppText';
import { type Theme, useStyledTheme } from '../theme/theme';

const defaultLabels = {
  coursesCount: 'ساعت آموزش',
  studentsCount: 'دانشجو',
  showAllButton: 'مشاهده آموزش‌ها',
};

interface HowToLearnCardProps {
  data: {
    slug: string;
    title: string;
    imageUrl: string;
    /**
     * A count left out takes its icon and its words away with it; a zero keeps them.
     */
    coursesCount?: number;
    studentsCount?: number;
  };
  onPress?: (slug: string) => void;
  labels?: Partial<typeof defaultLabels>;
  style?: StyleProp<ViewStyle>;
}

/** A learning path: its picture, its numbers and the way to its courses, on a stack of sheets. */
export function HowToLearnCard({ data, onPress, labels, style }: HowToLearnCardProps) {
  const styles = useStyledTheme(createHTLCardStyles);
  const texts = labelsOf(defaultLabels, labels);
  // An empty slug leads nowhere, so the owner is not called with it.
  const press = () => {
    if (data.slug) onPress?.(data.slug);
  };

  // The order matters: later siblings are drawn over earlier ones, so the front sheet has to come
  // last. Sheet and button may share the handler because the inner touchable answers its own
  // touch, and one press is reported once.
  return (
    <View style={[styles.card, style]}>
      <View style={[styles.sheet, styles.back]} />
      <View style={[styles.sheet, styles.middle]} />
      <TouchableOpacity
        // To a screen reader the button below is the way in.
        accessible={false}
        activeOpacity={0.8}
        onPress={press}
        style={[styles.sheet, styles.front]}
      >
        <AppImage source={data.imageUrl} resizeMode="cover" style={styles.picture} />
        <View style={styles.content}>
          <AppText variant="Title_xsm" numberOfLines={2} style={styles.title}>
            {data.title}
          </AppText>
          <View style={styles.details}>
            <Count icon="Book" iconSize={11} count={data.coursesCount} limit={999}>
              {texts.coursesCount}
            </Count>
            <Count icon="Graduated" iconSize={14} count={data.studentsCount} limit={999_999}>
              {texts.studentsCount}
            </Count>
          </View>
          <AppButton
            title={texts.showAllButton}
            size="sm"
            appearance="textAction"
            iconLeft="ArrowLeft"
            onPress={press}
            style={styles.button}
          />
        </View>
      </TouchableOpacity>
    </View>
  );
}

interface CountProps {
  icon: IconName;
  iconSize: number;
  count?: number;
  /** Beyond it only "more than" is said. */
  limit: number;
  children: string;
}

/**
 * A count of 0 keeps the words and the icon but shows no digit, while undefined draws nothing.
 */
function Count({ icon, iconSize, count, limit, children }: CountProps) {
  const styles = useStyledTheme(createHTLCardStyles);
  if (count === undefined) return null;

  // The limit itself is still written out. With a limit of 999, a count of 999 gives '999' and
  // 1000 gives '+999'; with 999,999, a million gives '+999,999'.
  const number = count > limit ? `+${ThousandSeparator(limit)}` : ThousandSeparator(count);
  return (
    <View style={styles.count}>
      <AppText variant="Body_xxsm" color="secondary" numberOfLines={1} style={styles.countText}>
        {count ? number : ''} {children}
      </AppText>
      <Icon name={icon} size={iconSize} color="secondary" />
    </View>
  );
}

/**
 * The sheets are absolute and give the card no height, so it is fixed: the front one ends at 8 +
 * 108 = 116, within the 118. Whoever changes a height or an offset must check that sum. In the
 * front sheet shadowColor and shadowOpacity come after the spread shadow, or the theme's values
 * would replace them. The automatic margin pushes the button down to the bottom of the content.
 */
const createHTLCardStyles = ({ color, radius, shadow, spacing }: Theme) =>
  StyleSheet.create({
    card: { height: 118 },
    sheet: { position: 'absolute', height: 108 },
    back: {
      top: 0,
      right: 0,
      width: '96%',
      borderRadius: radius.rounded6,
      backgroundColor: color.bg.brandLightHover,
    },
    middle: {
      top: 4,
      right: 4,
      width: '97%',
      borderRadius: radius.rounded4,
      backgroundColor: color.bg.brandLight,
    },
    front: {
      ...shadow['shadow-brand-sm'],
      top: 8,
      right: 8,
      width: '98%',
      flexDirection: 'row-reverse',
      gap: spacing.sds_8,
      padding: spacing.sds_8,
      borderWidth: 0.3,
      borderColor: '#3064C033',
      borderRadius: radius.rounded2,
      backgroundColor: color.bg.primary,
      shadowColor: '#3064C033',
      shadowOpacity: 1,
    },
    picture: { width: 125, height: 69, borderRadius: radius.rounded4 },
    content: { flex: 1 },
    title: { minHeight: 30 },
    details: {
      flexDirection: 'row-reverse',
      justifyContent: 'space-between',
      gap: spacing.sds_2,
      marginTop: spacing.sds_4,
      paddingLeft: spacing.sds_24,
    },
    count: { flexDirection: 'row', alignItems: 'center', gap: spacing.sds_2 },
    countText: { fontSize: 8, lineHeight: 15.5 },
    button: { marginTop: 'auto' },
  });
