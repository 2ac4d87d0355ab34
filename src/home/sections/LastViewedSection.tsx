import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { useInfiniteProductSectionCards } from '#/catalogue/sections/useInfiniteProductSectionCards';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';

export const LastViewedSection = () => (
  <ProductSectionList title={t('home.lastViewed')} isHiddenWhenEmpty {...useLastViewedSection()} />
);

function useLastViewedSection() {
  const { isLoggedIn } = useAuth();
  const navigation = useAppNavigation();
  const { list } = useInfiniteProductSectionCards(
    'userRecentViewProduct',
    {},
    { enabled: isLoggedIn },
  );
  return {
    ...list,
    onClickSeeAll: () => navigation.navigate('Products', { listType: 'recent' }),
  };
}
