/*
 * Draws a course as a wide card with two columns: the picture with its bookmark and festival
 * badge, and beside it the title, the facts, the progress and the footer. It takes the same
 * details as the grid card, plus a count of students and a close handler. These two are split off
 * first, so that the rest can go whole to `ProductCardFooter`, with `isInList` set for the list's
 * own look.
 */
import { StyleSheet, View } from 'react-native';
import { AppBadge } from '../badge/AppBadge';
import Icon from '../icon/Icon';
import { CloseButton } from '../icon-button/CloseButton';
import { AppImage } from '../image/AppImage';
import { labelsOf } from '../labels';
import { ProgressBar } from '../progress-bar/ProgressBar';
import { AppText } from '../text/AppText';
import { type Theme, useStyledTheme } from '../theme/theme';
import { type ProductCardDetails, productCardLabels, shownProgress } from './ProductCardDetails';
import { ProductCardFooter } from './ProductCardFooter';
import { ProductFact } from './ProductFact';

interface ProductCardListProps extends ProductCardDetails {
  /**
   * Handed to its fact as it is, so a string can carry a count that is already formatted.
   */
  studentsCount?: string | number;
  /** Gives the card a close button. */
  onClose?: () => void;
}

/** A course in a list: the picture at the right of its facts. */
export function ProductCardList({ studentsCount, onClose, ...details }: ProductCardListProps) {
  const styles = useStyledTheme(createProductListStyles);
  const labels = labelsOf(productCardLabels, details.labels);
  // Either undefined or a number between 0 and 100, both ends excluded. The `progress && …` below
  // relies on it never being 0, since React Native throws on a bare 0 outside a text.
  const progress = shownProgress(details);

  // In a left-to-right layout, `row-reverse` puts the picture at the right although it comes first
  // in the tree, and the close button at the left of the title.
  return (
    <View style={styles.card}>
      <View style={styles.imageSection}>
        <AppImage source={details.imageUrl} aspectRatio={16 / 9} style={styles.image} />
        <View style={styles.favoriteIcon}>
          <Icon
            name={details.isFavorite ? 'BookmarkFill' : 'Bookmark1'}
            size={16}
            color="secondary"
          />
        </View>
        {details.variant === 'festival' && (
          <AppBadge label={labels.festival} color="danger" style={styles.festivalBadge} />
        )}
      </View>
      <View style={styles.content}>
        <View style={styles.header}>
          <AppText variant="Title_xsm" numberOfLines={2} style={styles.title}>
            {details.title}
          </AppText>
          {onClose && (
            <CloseButton
              size={16}
              color="secondary"
              hitSlop={4}
              onPress={onClose}
              style={styles.close}
            />
          )}
        </View>
        <View style={styles.facts}>
          {details.hasCertificate && (
            <AppBadge
              label={labels.certificate}
              iconRight="Medal"
              color="brand"
              variant="light"
              size="xsm"
            />
          )}
          <ProductFact icon="Graduated" text={studentsCount} />
          <ProductFact icon="Userboard" text={details.author} />
          <ProductFact icon="CircleClock1" text={details.duration} />
        </View>
        {progress && <ProgressBar progress={progress} style={styles.progress} />}
        <ProductCardFooter {...details} isInList />
      </View>
    </View>
  );
}

const createProductListStyles = ({ color, radius, size, spacing }: Theme) => {
  // Shared by the bookmark and the close button, which both hold an icon of 16. `as const` keeps
  // the literal types that `StyleSheet.create` asks for in `alignItems` and `justifyContent`.
  const centredBox = {
    width: size.sds_32,
    height: size.sds_32,
    alignItems: 'center',
    justifyContent: 'center',
  } as const;

  // The festival badge stands in the flow under the picture here, so it makes that column taller.
  // `flex: 1` gives the content the width that the picture's 112 leaves.
  return StyleSheet.create({
    card: {
      width: 328,
      flexDirection: 'row-reverse',
      gap: size.sds_12,
      paddingVertical: size.sds_8,
      paddingHorizontal: size.sds_10,
      borderWidth: size.sds_1,
      borderColor: color.border.card,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.primary,
    },
    imageSection: { width: 112 },
    image: { borderRadius: radius.rounded4 },
    favoriteIcon: { ...centredBox, position: 'absolute', top: 0, right: 0 },
    festivalBadge: { alignSelf: 'stretch', marginTop: spacing.sds_4 },
    content: { flex: 1 },
    header: { flexDirection: 'row-reverse', alignItems: 'flex-start' },
    title: { flex: 1 },
    close: centredBox,
    facts: { gap: spacing.sds_4, marginBottom: spacing.sds_6 },
    progress: { marginBottom: spacing.sds_2 },
  });
};
