/*
 * Draws a course of the cart as a pressable line that opens the course's page, with a remove
 * button laid over its corner. The prices come from the helpers in `cartLine`, and comparing the
 * line's price with the course's own decides whether an old price is shown. Nothing is removed
 * here: the button only passes the id to the parent.
 */
import { AppBadge, AppText, IconButton, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import { formatPrice, getPrice } from '#/core/product/price';
import type { CartProduct } from '#/core/records/CartProduct';
import { t } from '#/texts/t';
import { ProductImage } from '#/widgets/ProductImage';
import { getDiscountLabel, getLinePrice } from './cartLine';

interface CartItemProps {
  course: CartProduct;
  /**
   * In the cart this only opens the question whether to remove; the course goes after the user has
   * accepted.
   */
  onDeletePress: (id: number) => void;
}

/** One line of the cart. */
export function CartItem({ course, onDeletePress }: CartItemProps) {
  // A course without a price counts as costing 0, so that the comparison below has a number on
  // both sides.
  const { id, title, price = 0 } = course;
  const navigation = useAppNavigation();
  const styles = useStyledTheme(createCartItemStyles);
  const discountLabel = getDiscountLabel(course);
  // With a price of 200000 and a line price of 150000 this is true: 150000 is shown and 200000
  // struck out beside it. With both at 0 it is false, and the word for free stands there instead.
  // A course of 200000 reduced to 0 shows the 0 and the old price, not that word.
  const isDiscounted = getLinePrice(course) !== price;

  // The remove button is a sibling of the pressable line, not a child, so that a press on it
  // doesn't open the course as well. It comes after the line to lie on top of it.
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.75}
        onPress={() => navigation.navigate('ProductInfo', { productId: id })}
        style={styles.line}
      >
        <View style={styles.picture}>
          <ProductImage
            uri={getProductPngImage(course)}
            aspectRatio={16 / 9}
            resizeMode="contain"
          />
        </View>
        <View style={styles.texts}>
          <AppText variant="Title_sm" numberOfLines={2} style={styles.title}>
            {title}
          </AppText>
          <View style={styles.row}>
            <View style={styles.prices}>
              {price || isDiscounted ? (
                <AppText variant="Headline_xsm">
                  {formatPrice(getLinePrice(course))}{' '}
                  <AppText variant="Body_xsm" color="secondary">
                    {t('common.toman')}
                  </AppText>
                </AppText>
              ) : (
                <AppText variant="Headline_xsm">{t('course.free')}</AppText>
              )}
              {isDiscounted && (
                <AppText variant="Body_sm" color="secondary" style={styles.oldPrice}>
                  {getPrice(price, false)}
                </AppText>
              )}
            </View>
            {!!discountLabel && (
              <AppBadge label={discountLabel} color="danger" size="xsm" style={styles.badge} />
            )}
          </View>
        </View>
      </TouchableOpacity>
      <IconButton
        icon="IconlyCloseRemove"
        size="sm"
        accessibilityLabel={t('profile.deleteCourse')}
        onPress={() => onDeletePress(id)}
        style={styles.remove}
      />
    </View>
  );
}

/**
 * `row-reverse` puts the picture, which comes first, on the right. The picture's `alignSelf` keeps
 * it from stretching to the height of the texts, and `overflow` cuts the image to the round
 * corners. The remove button takes no room of its own, being placed absolutely, so the title has
 * to leave it space.
 */
const createCartItemStyles = ({ radius, spacing }: Theme) =>
  StyleSheet.create({
    line: { flexDirection: 'row-reverse', gap: spacing.sds_8, padding: spacing.sds_12 },
    picture: {
      alignSelf: 'flex-start',
      width: 96,
      borderRadius: radius.rounded6,
      overflow: 'hidden',
    },
    texts: { flex: 1, justifyContent: 'space-between', gap: spacing.sds_8 },
    // Ends where the remove button begins.
    title: { marginLeft: spacing.sds_32 },
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.sds_8,
    },
    // The old price stands right of the new one, or over it, and is read after it.
    prices: {
      flexShrink: 1,
      flexDirection: 'row',
      flexWrap: 'wrap-reverse',
      alignItems: 'center',
      justifyContent: 'flex-end',
      columnGap: spacing.sds_6,
    },
    oldPrice: { textDecorationLine: 'line-through' },
    badge: { alignSelf: 'center' },
    remove: { position: 'absolute', left: spacing.sds_4, top: spacing.sds_6 },
  });
