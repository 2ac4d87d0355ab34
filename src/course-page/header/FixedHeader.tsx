import { AppBadge, IconButton, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useCartIds } from '#/cart/CartContext';
import { PRODUCT_HEADER_HEIGHT } from '#/catalogue/course/productInfoLayout';
import { useAppConfig } from '#/core/appConfig/useAppConfig';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';

/** Comes before the page, for keys, and stays over it: the way back at the right, the way to the cart at the left. */
export function FixedHeader({ goBack }: { goBack: () => void }) {
  const styles = useStyledTheme(createFixedHeaderStyles);
  const navigation = useAppNavigation();
  const { freeMode } = useAppConfig();
  const itemCount = useCartIds().size;

  return (
    <View style={styles.bar}>
      <IconButton
        icon="ArrowRight"
        customColor="primary"
        accessibilityLabel={t('common.back')}
        onPress={goBack}
      />
      {!freeMode && (
        <View>
          <IconButton
            icon="ShoppingCart1"
            customColor="primary"
            accessibilityLabel={t('common.shoppingCart')}
            onPress={() => navigation.openTab('Cart')}
          />
          {itemCount > 0 && (
            <AppBadge
              label={String(itemCount)}
              color="brand"
              appearance="number"
              size="xsm"
              style={styles.count}
            />
          )}
        </View>
      )}
    </View>
  );
}

const createFixedHeaderStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      zIndex: 1,
      top: 0,
      // Begins beside the page: of two that begin together Android reads the higher one first.
      left: -1,
      right: 0,
      height: PRODUCT_HEADER_HEIGHT,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      // With the buttons' own room, the glyphs stand 18 from the edges.
      paddingRight: spacing.sds_8,
      paddingLeft: spacing.sds_8 + 1,
      backgroundColor: color.bg.primary,
    },
    // On the corner of the glyph.
    count: { position: 'absolute', top: 2, left: 21, pointerEvents: 'none' },
  });
