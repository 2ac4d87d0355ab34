/*
 * Draws one course of an order as a row: picture, title and price form a single link, and an
 * optional button beneath it leads to the same place. Both use one destination, put together
 * before rendering, so they can't come to point at different pages. The caller decides through the
 * props whether the button is there and which kind of page opens.
 */
import { AppButton, AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { type Destination, useAppNavigation } from '#/core/navigation/useAppNavigation';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import { formatToman } from '#/core/product/price';
import type { OrderItem } from '#/core/records/Order';
import { t } from '#/texts/t';
import { Link } from '#/widgets/links/Link';
import { ProductImage } from '#/widgets/ProductImage';

interface OrderDetailProductItemProps {
  item: OrderItem;
  showStartLearning?: boolean;
  /** Of a course that may not be open to the user, the page that offers it. */
  coursePage?: 'ProductAccess' | 'ProductInfo';
}

/** A course that was ordered. */
export function OrderDetailProductItem({
  item,
  showStartLearning = false,
  coursePage = 'ProductAccess',
}: OrderDetailProductItemProps) {
  const navigation = useAppNavigation();
  const styles = useStyledTheme(createOrderDetailProductItemStyles);
  // With `||` an empty title gives way to the product name too, not just a missing one.
  const title = item.title || item.product_name;
  // Here `??` matters: a price of 0 is a real price and must not give way to `amount`. With price
  // 0 and amount 500 the row shows 0; the price text is left out when this ends up undefined.
  const price = item.price ?? item.amount;
  // An item's own id serves as the product's id when `product_id` is missing. The link takes this
  // pair whole, while the button spreads it into `navigate`.
  const page: Destination = [coursePage, { productId: item.product_id ?? item.id }];

  return (
    <View style={styles.item}>
      <Link to={page} style={styles.course}>
        <ProductImage uri={getProductPngImage(item)} style={styles.picture} />
        <View style={styles.texts}>
          <AppText variant="Title_sm" numberOfLines={2}>
            {title}
          </AppText>
          {price !== undefined && (
            <AppText variant="Body_sm" color="secondary">
              {formatToman(price)}
            </AppText>
          )}
        </View>
      </Link>
      {showStartLearning && (
        <AppButton
          title={t('product.startLearning')}
          size="sm"
          appearance="text"
          iconLeft="ArrowLeft"
          onPress={() => navigation.navigate(...page)}
        />
      )}
    </View>
  );
}

const createOrderDetailProductItemStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    item: {
      gap: spacing.sds_8,
      paddingVertical: spacing.sds_12,
      borderBottomWidth: border.border_size_1,
      borderColor: color.border.divider,
    },
    course: { flexDirection: 'row-reverse', gap: spacing.sds_12 },
    picture: {
      width: 96,
      height: 64,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.secondary,
    },
    texts: { flex: 1, gap: spacing.sds_4 },
  });
