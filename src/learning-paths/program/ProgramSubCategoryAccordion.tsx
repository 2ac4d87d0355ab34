/*
 * Draws one sub-category as a header that opens onto its products, each a link to the product's
 * page. The parent owns the open state: a press only reports the id and the wanted state, and the
 * change comes back as `isOpen`. Both components share one set of styles.
 */
import { AppText, Icon, type Theme, useStyledTheme, useTheme } from 'design-system';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { encodeImageUrl } from '#/core/product/imageUrl';
import { Link } from '#/widgets/links/Link';
import { ProductImage } from '#/widgets/ProductImage';
import { LineDrawing } from '#/widgets/pictures/LineDrawing';
import type { ProgramProduct, ProgramSubCategory } from './programApi';

interface ProgramSubCategoryAccordionProps {
  subCategory: ProgramSubCategory;
  isOpen: boolean;
  /**
   * Gets the wanted state, not the present one: pressing the closed sub-category 7 calls it with 7
   * and true.
   */
  onToggle: (id: number, isOpen: boolean) => void;
}

/**
 * `memo` skips a redraw only while all props stay identical. The parent therefore passes one
 * lasting `onToggle`; an inline function there would redraw every accordion whenever the parent
 * does.
 */
export const ProgramSubCategoryAccordion = memo(function ProgramSubCategoryAccordion({
  subCategory: { id, title, products },
  isOpen,
  onToggle,
}: ProgramSubCategoryAccordionProps) {
  const styles = useStyledTheme(createProgramSubCategoryStyles);
  const { color } = useTheme();
  // Products are mounted only while open, so a closed accordion draws no pictures. Without
  // `products` an open one shows just its header.
  return (
    <View style={[styles.box, isOpen && styles.openBox]}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => onToggle(id, !isOpen)}
        style={styles.header}
      >
        <LineDrawing name="book" size={20} color={color.icon.brand} />
        <AppText variant="Title_sm" style={styles.text}>
          {title}
        </AppText>
        <Icon name={isOpen ? 'ArrowUp2' : 'ArrowDown2'} size={16} color="secondary" />
      </Pressable>
      {isOpen && products?.map((product) => <ProgramProductRow key={product.id} {...product} />)}
    </View>
  );
});

/**
 * A product without a photo skips the encoding, and ProductImage gets the missing value as it is.
 */
function ProgramProductRow({ id, name, photoUrl }: ProgramProduct) {
  const styles = useStyledTheme(createProgramSubCategoryStyles);
  return (
    <Link to={['ProductInfo', { productId: id }]} style={styles.product}>
      <ProductImage uri={photoUrl && encodeImageUrl(photoUrl)} style={styles.picture} />
      <AppText variant="Body_sm" numberOfLines={2} style={styles.text}>
        {name}
      </AppText>
      <Icon name="ArrowLeft" size={20} color="brand" />
    </Link>
  );
}

const createProgramSubCategoryStyles = ({ border, color, radius, size, spacing }: Theme) => {
  // The header and the product rows both spread this, which keeps their drawings, texts and arrows
  // in line. `as const` holds the literal types that the style sheet expects.
  const row = {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: spacing.sds_12,
    paddingHorizontal: spacing.sds_12,
  } as const;
  return StyleSheet.create({
    box: {
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded12,
    },
    openBox: { paddingBottom: spacing.sds_8, backgroundColor: color.canvas.primary },
    header: { ...row, minHeight: size.sds_56, paddingVertical: spacing.sds_8 },
    product: { ...row, paddingVertical: spacing.sds_8 },
    picture: { width: size.sds_56, height: size.sds_56, borderRadius: radius.rounded8 },
    text: { flex: 1 },
  });
};
