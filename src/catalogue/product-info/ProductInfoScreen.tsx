/*
 * Shows a course's page: a player or a picture with the course's heading, tabs below, and a bar
 * for buying. useProductInfo supplies the state and the actions, and ProductPage hands them down
 * as props or, for what concerns the player, through PlayerContext. A render ends in one of three
 * ways, tried in this order: the error, the loader while there is no course, and the page itself.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppConfig } from '#/core/appConfig/useAppConfig';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import { isAudioType } from '#/core/product/productTraits';
import { CommentsTab } from '#/discussions/comments/CommentsTab';
import { Player } from '#/player/Player';
import { PlayerContext } from '#/player/PlayerContext';
import { t } from '#/texts/t';
import { AppCollapsibleTabView, type CollapsibleTab } from '#/widgets/AppCollapsibleTabView';
import { ErrorPlaceholder } from '#/widgets/ErrorPlaceholder';
import { ProductImage } from '#/widgets/ProductImage';
import { AboutProductTab } from './about/AboutProductTab';
import { FixedHeader } from './header/FixedHeader';
import { HeaderContent } from './header/HeaderContent';
import { ProductInfoScreenLoader } from './ProductInfoScreenLoader';
import { LessonPlayerModal } from './preview/LessonPlayerModal';
import { COVER_ASPECT_RATIO, getPlayerHeight, PRODUCT_HEADER_HEIGHT } from './productInfoLayout';
import { ProductStickyBottomBar } from './purchase/ProductStickyBottomBar';
import { TabNames, useProductInfo } from './useProductInfo';

/** A course that is opened in another one's place starts afresh. */
export const ProductInfoScreen = ({ route: { params } }: ScreenProps<'ProductInfo'>) => (
  <ProductPage key={params.productId} productId={params.productId} />
);

/** The page that sells a course. */
function ProductPage({ productId }: { productId: number | string }) {
  const styles = useStyledTheme(createProductInfoScreenStyles);
  const { width } = useWindowDimensions();
  const { freeMode } = useAppConfig();
  // The last hook of the component. Both early returns stand below it, since React needs the same
  // hooks on each render.
  const page = useProductInfo(productId);
  const { course, error, url, subtitle, playerRef, isFullScreen, panel } = page;

  // Tested before the course, so an error takes the page's place even when a course is at hand. An
  // error that carries a request is passed on as reqFailed without a title; any other gives its
  // message as the title.
  if (page.hasError) {
    return (
      <ErrorPlaceholder
        title={error?.request ? undefined : error?.message}
        reqFailed={error?.request}
        onRetryPress={page.reload}
      />
    );
  }
  if (!course) return <ProductInfoScreenLoader />;

  const { product } = course;
  // Opens the way to the comments and, even without a url, to the player. An unpublished course
  // gets the player only when there is a url, and otherwise a still cover.
  const isPublished = product.status === 'published';
  const cover = getProductPngImage(product);

  // The first tab is there for any course, so the list is never empty.
  const tabs: CollapsibleTab[] = [
    {
      key: TabNames.Info,
      title: t('product.productInfo'),
      component: <AboutProductTab course={course} onPlayLesson={page.playPreview} />,
    },
  ];
  // An unpublished course with 12 comments keeps its single tab; a published one gets the second
  // tab from its first comment on, with the count in the title.
  if (isPublished && page.commentsCount > 0) {
    tabs.push({
      key: TabNames.Comments,
      title: t('product.rates', { n: page.commentsCount }),
      component: (
        <CommentsTab
          productId={product.id}
          productRate={product.rating.rate}
          ratingTotal={product.rating.total}
          isBuy={course.user.is_buy}
        />
      ),
    });
  }

  // Full screen takes away both the fixed header and the bar for buying, while freeMode takes away
  // just the bar. The tabs do not scroll as long as the preview panel is open. The modal stands
  // inside the context, so what it draws can reach the same course and playerRef as the player in
  // the header.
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
          ref={page.tabView}
          fixedHeaderHeight={PRODUCT_HEADER_HEIGHT}
          scrollEnabled={!panel.isOpen}
          renderHeader={() => (
            <>
              {isPublished || url ? (
                <Player
                  ref={playerRef}
                  coverImage={cover}
                  audioMode={isAudioType(product.attribute_type)}
                  style={{ height: getPlayerHeight(width) }}
                />
              ) : (
                <View style={styles.cover}>
                  <ProductImage uri={cover} aspectRatio={COVER_ASPECT_RATIO} style={styles.image} />
                </View>
              )}
              <HeaderContent course={course} onMutate={page.changeCourse} />
            </>
          )}
          tabs={tabs}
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

/**
 * The loader sizes its own picture by the same COVER_ASPECT_RATIO, so a change to the cover's
 * padding needs a look at its first hero block, too.
 */
const createProductInfoScreenStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: color.bg.primary },
    cover: {
      paddingTop: spacing.sds_24,
      paddingHorizontal: spacing.sds_16,
      backgroundColor: color.bg.brandLight,
    },
    image: { borderRadius: radius.rounded8 },
  });
