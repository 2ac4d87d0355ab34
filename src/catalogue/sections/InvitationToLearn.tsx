import { ScrollView, StyleSheet } from 'react-native';
import { t } from '#/texts/t';
import { PagePlaceholder, type PagePlaceholderProps } from '#/widgets/PagePlaceholder';
import { PageSpinner } from '#/widgets/PageSpinner';
import { ProductSectionList } from './ProductSectionList';
import { useRecommendedProducts } from './useRecommendedProducts';

/** A page that stays empty until the user has a first course, with some to begin with. */
export function InvitationToLearn(invitation: Omit<PagePlaceholderProps, 'children' | 'style'>) {
  const { products, isLoading } = useRecommendedProducts(8);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <PagePlaceholder {...invitation} style={styles.invitation} />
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
