import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet } from 'react-native';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import type { ProductPrerequisite } from '#/core/records/Product';
import { Link } from '#/widgets/links/Link';
import { ProductImage } from '#/widgets/ProductImage';

export function PrerequisiteCourseCard({ item }: { item: ProductPrerequisite }) {
  const styles = useStyledTheme(createPrerequisiteCardStyles);
  return (
    <Link to={['ProductInfo', { productId: item.id }]} style={styles.card}>
      <ProductImage uri={getProductPngImage(item)} style={styles.picture} />
      <AppText variant="Title_sm" numberOfLines={2} style={styles.title}>
        {item.title}
      </AppText>
    </Link>
  );
}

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
    picture: { width: 64, height: 48, borderRadius: radius.rounded8 },
    title: { flex: 1 },
  });
