/*
 * Shows one of the user's course lists in full, picked by the route's listType. useProducts
 * fetches it and sets the header title; this screen chooses between the failure, the placeholders
 * and the rows.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { createLoaderItems } from '#/core/product/placeholderItems';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { ExploreProductItem } from '../results/ExploreProductItem';
import { ExploreProductItemLoader } from '../results/ResultRowLoader';
import { RowList } from '../results/RowList';
import { useProducts } from './useProducts';

/** The courses that the user viewed last, or those that are suggested to them. */
export function ProductsScreen({ route }: ScreenProps<'Products'>) {
  const [products, request] = useProducts(route.params);
  const styles = useStyledTheme(createProductsScreenStyles);
  // Has to come before the check of products: a failed request without products would otherwise
  // look like one that still runs. An empty list is truthy and gives a RowList without rows.
  if (request.failure) return <AwaitedContent {...request} />;
  return (
    <View style={styles.screen}>
      {products ? (
        <RowList data={products} renderItem={({ item }) => <ExploreProductItem course={item} />} />
      ) : (
        createLoaderItems(8).map(({ id }) => <ExploreProductItemLoader key={id} />)
      )}
    </View>
  );
}

/**
 * The eight placeholders stand in no scroll view; what reaches past the screen is clipped.
 */
const createProductsScreenStyles = ({ color }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, overflow: 'hidden', backgroundColor: color.bg.primary },
  });
