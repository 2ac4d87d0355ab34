import { AppButton, AppText, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import { formatToman } from '#/core/product/price';
import type { OrderItem } from '#/core/records/Order';
import { t } from '#/texts/t';
import { ProductImage } from '#/widgets/ProductImage';

interface OrderDetailProductItemProps {
  item: OrderItem;
  showStartLearning?: boolean;
  onPress: (productId: number) => void;
}

/** A course that was ordered. */
export function OrderDetailProductItem({
  item,
  showStartLearning = false,
  onPress,
}: OrderDetailProductItemProps) {
  const styles = useStyledTheme(createOrderDetailProductItemStyles);
  const title = item.title || item.product_name;
  const price = item.price ?? item.amount;
  const open = () => onPress(item.product_id ?? item.id);

  return (
    <View style={styles.item}>
      <Pressable role="link" onPress={open} style={styles.course}>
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
      </Pressable>
      {showStartLearning && (
        <AppButton
          title={t('product.startLearning')}
          size="sm"
          appearance="text"
          iconLeft="ArrowLeft"
          onPress={open}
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
