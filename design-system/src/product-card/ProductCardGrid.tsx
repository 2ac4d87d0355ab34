/*
 * Draws a course as a narrow card of fixed width, stacked from top to bottom: the picture with its
 * bookmark, the title and facts, a progress bar or a divider, and the footer. It keeps no state of
 * its own. The one details object supplies what is shown and is handed on whole to
 * `ProductCardFooter`, which picks its content by the same `variant` that puts the festival badge
 * on the picture.
 */
import { StyleSheet, View } from 'react-native';
import { AppBadge } from '../badge/AppBadge';
import Icon from '../icon/Icon';
import { AppImage } from '../image/AppImage';
import { labelsOf } from '../labels';
import { ProgressBar } from '../progress-bar/ProgressBar';
import { AppText } from '../text/AppText';
import { type Theme, useStyledTheme } from '../theme/theme';
import { type ProductCardDetails, productCardLabels, shownProgress } from './ProductCardDetails';
import { ProductCardFooter } from './ProductCardFooter';
import { ProductFact } from './ProductFact';

/** A course in a grid or a row of cards: the picture over its facts. */
export function ProductCardGrid(details: ProductCardDetails) {
  const styles = useStyledTheme(createProductGridStyles);
  const labels = labelsOf(productCardLabels, details.labels);
  // An owned course at 40 gives 40 and gets the bar. At 0, at 100 or when not owned the result is
  // undefined, and the divider takes the bar's place, so the facts stay set apart from the footer.
  const progress = shownProgress(details);

  return (
    <View style={styles.container}>
      <View>
        <AppImage source={details.imageUrl} aspectRatio={16 / 9} style={styles.image} />
        {details.variant === 'festival' && (
          <AppBadge label={labels.festival} color="danger" style={styles.festivalBadge} />
        )}
        <View style={styles.favoriteIcon}>
          <Icon name={details.isFavorite ? 'BookmarkFill' : 'Bookmark1'} color="secondary" />
        </View>
      </View>
      <View style={styles.content}>
        <AppText variant="Title_xsm" numberOfLines={2}>
          {details.title}
        </AppText>
        {details.hasCertificate && (
          <AppBadge
            label={labels.certificate}
            iconRight="Medal"
            color="brand"
            variant="light"
            size="xsm"
          />
        )}
        <ProductFact icon="CircleClock1" text={details.duration} />
        <ProductFact icon="Userboard" text={details.author} />
      </View>
      {progress ? <ProgressBar progress={progress} /> : <View style={styles.divider} />}
      <ProductCardFooter {...details} />
    </View>
  );
}

/**
 * The bookmark and the festival badge are positioned absolutely inside the view around the
 * picture, so they lie over it and take no height from the column.
 */
const createProductGridStyles = ({ color, radius, size, spacing }: Theme) =>
  StyleSheet.create({
    container: {
      width: 180,
      gap: size.sds_4,
      padding: size.sds_8,
      borderWidth: size.sds_1,
      borderColor: color.border.card,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.primary,
    },
    image: { borderRadius: radius.rounded4 },
    festivalBadge: { position: 'absolute', top: 4, left: 1, width: 72 },
    favoriteIcon: {
      position: 'absolute',
      top: 0,
      right: 0,
      width: size.sds_40,
      height: size.sds_40,
      alignItems: 'center',
      justifyContent: 'center',
    },
    content: { gap: size.sds_4 },
    divider: {
      height: 1,
      marginVertical: spacing.sds_2,
      backgroundColor: color.border.divider,
    },
  });
