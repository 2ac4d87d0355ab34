import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { ProductInfoScreenLoader } from '#/catalogue/course/ProductInfoScreenLoader';
import { PRODUCT_HEADER_HEIGHT } from '#/catalogue/course/productInfoLayout';
import { useAppConfig } from '#/core/appConfig/useAppConfig';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { CommentsTab } from '#/discussions/comments/CommentsTab';
import { PlayerContext } from '#/player/PlayerContext';
import { t } from '#/texts/t';
import { AppCollapsibleTabView, type CollapsibleTab } from '#/widgets/AppCollapsibleTabView';
import { FailurePlaceholder } from '#/widgets/FailurePlaceholder';
import { AboutProductTab } from './about/AboutProductTab';
import { FixedHeader } from './header/FixedHeader';
import { HeaderContent } from './header/HeaderContent';
import { HeaderFilm } from './header/HeaderFilm';
import { LessonPlayerModal } from './preview/LessonPlayerModal';
import { ProductStickyBottomBar } from './purchase/ProductStickyBottomBar';
import { TabNames, useProductInfo } from './useProductInfo';

/** A course that is opened in another one's place starts afresh. */
export const ProductInfoScreen = ({ route: { params } }: ScreenProps<'ProductInfo'>) => (
  <ProductPage key={params.productId} productId={params.productId} />
);

/** The page that sells a course. */
function ProductPage({ productId }: { productId: number | string }) {
  const styles = useStyledTheme(createProductInfoScreenStyles);
  const { freeMode } = useAppConfig();
  const { course, failure, url, subtitle, playerRef, tabView, isFullScreen, panel, ...page } =
    useProductInfo(productId);

  if (failure) {
    return (
      <View style={styles.page}>
        <FailurePlaceholder failure={failure} onRetryPress={page.reload} />
        <FixedHeader goBack={page.goBack} />
      </View>
    );
  }
  if (!course) return <ProductInfoScreenLoader />;

  const { product } = course;
  const tabs: CollapsibleTab[] = [
    {
      key: TabNames.Info,
      title: t('product.productInfo'),
      component: <AboutProductTab course={course} onPlayLesson={page.playPreview} />,
    },
  ];
  if (page.commentsCount > 0) {
    tabs.push({
      key: TabNames.Comments,
      title: t('product.rates', { n: page.commentsCount }),
      component: (
        <CommentsTab
          productId={product.id}
          productRate={product.rating?.rate}
          ratingTotal={product.rating?.total}
          isBuy={course.user.is_buy}
        />
      ),
    });
  }

  return (
    <PlayerContext
      value={{
        url,
        subtitle,
        course,
        playerRef,
        fullScreen: isFullScreen,
        setFullScreen: page.setIsFullScreen,
      }}
    >
      <View style={styles.page}>
        <AppCollapsibleTabView
          ref={tabView}
          fixedHeaderHeight={PRODUCT_HEADER_HEIGHT}
          scrollEnabled={!panel.isOpen}
          renderHeader={() => (
            <>
              <HeaderFilm key={page.playerKey} product={product} />
              <HeaderContent course={course} onMutate={page.changeCourse} />
            </>
          )}
          tabs={tabs}
          initialTabKey={page.focusedTab}
          onTabChange={page.setFocusedTab}
        />
        {!isFullScreen && <FixedHeader goBack={page.goBack} />}
        {!isFullScreen && !freeMode && (
          <ProductStickyBottomBar course={course} onMutate={page.changeCourse} />
        )}
        <LessonPlayerModal
          visible={panel.isOpen}
          lessons={panel.lessons}
          activeLessonIndex={panel.activeIndex}
          onLessonSelect={page.switchPreview}
        />
      </View>
    </PlayerContext>
  );
}

const createProductInfoScreenStyles = ({ color }: Theme) =>
  StyleSheet.create({ page: { flex: 1, backgroundColor: color.bg.primary } });
