import { ScrollView, StyleSheet } from 'react-native';
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { useRecommendedProducts } from '#/catalogue/sections/useRecommendedProducts';
import { t } from '#/texts/t';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { PageSpinner } from '#/widgets/PageSpinner';
import { NoOrdersPicture } from './NoOrdersPicture';

/** Invites whoever has never ordered anything to start learning. */
export function OrdersEmptyState() {
  const { products, isLoading } = useRecommendedProducts(8);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <PagePlaceholder
        image={<NoOrdersPicture />}
        title={t('profile.emptyOrdersTitle')}
        description={t('profile.emptyOrdersDescription')}
        style={styles.invitation}
      />
      {isLoading ? (
        <PageSpinner />
      ) : (
        <ProductSectionList
          title={t('common.suggesteForYou')}
          listItems={products}
          isHiddenWhenEmpty
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  invitation: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', paddingTop: 40 },
});
