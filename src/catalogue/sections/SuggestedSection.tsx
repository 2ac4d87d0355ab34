import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { ProductSectionList } from './ProductSectionList';
import { useInfiniteProductSectionCards } from './useInfiniteProductSectionCards';

/** The courses that the platform suggests to the user; nothing for a guest. */
export const SuggestedSection = () => (
  <ProductSectionList
    title={t('home.suggestedForYou')}
    isHiddenWhenEmpty
    {...useSuggestedSection()}
  />
);

function useSuggestedSection() {
  const { isLoggedIn } = useAuth();
  const navigation = useAppNavigation();
  const { list } = useInfiniteProductSectionCards(
    'userRecommendedProducts',
    {},
    { enabled: isLoggedIn },
  );
  return {
    ...list,
    onClickSeeAll: () => navigation.navigate('Products', { listType: 'suggested' }),
  };
}
