/*
 * Shows a course that should come before another one as a small link with a picture and a title.
 * The picture's address is worked out from the item by getProductPngImage.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import type { ProductPrerequisite } from '#/core/records/Product';
import { Link } from '#/widgets/links/Link';
import { ProductImage } from '#/widgets/ProductImage';

/**
 * Leads to ProductInfo whether or not the user owns the course, unlike useOpenCourse, which takes
 * access into account.
 */
export function PrerequisiteCourseCard({ item }: { item: ProductPrerequisite }) {
  const styles = useStyledTheme(createPrerequisiteCardStyles);
  return (
    <Link to={['ProductInfo', { productId: item.id }]} style={styles.card}>
      {/* Grey until a photograph is there; a drawing has a ground of its own. */}
      <View style={styles.picture}>
        <ProductImage uri={getProductPngImage(item)} style={styles.image} />
      </View>
      <AppText variant="Title_sm" numberOfLines={2} style={styles.title}>
        {item.title}
      </AppText>
    </Link>
  );
}

/**
 * The picture keeps a fixed 64 by 48, so titles line up from card to card whatever the image's own
 * shape. The image fills that height, and the hidden overflow trims it to the rounded corners.
 */
const createPrerequisiteCardStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      padding: spacing.sds_6,
      borderWidth: border.border_size_1,
      borderColor: color.border.card,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.primary,
    },
    picture: {
      width: 64,
      height: 48,
      overflow: 'hidden',
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.secondary,
    },
    image: { height: '100%' },
    title: { flex: 1 },
  });
