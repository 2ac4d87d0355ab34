/*
 * Lays out a course for sale: film and header content above collapsible tabs, with a purchase bar
 * and a lesson player beside them. `useProductInfo` holds the state of player, full screen and
 * preview panel, which reaches the parts through `PlayerContext` and props. A lesson chosen in the
 * about tab goes to `playPreview`, one chosen in the modal to `switchPreview`. What the user
 * changes about the course leaves through `onMutate` and comes back as a new `course`.
 */
import { PRODUCT_HEADER_HEIGHT } from '#/catalogue/course/productInfoLayout';
import { useAppConfig } from '#/core/appConfig/useAppConfig';
import type { Course } from '#/core/records/Course';
import { CommentsTab } from '#/discussions/comments/CommentsTab';
import { PlayerContext } from '#/player/PlayerContext';
import { t } from '#/texts/t';
import { AppCollapsibleTabView, type CollapsibleTab } from '#/widgets/AppCollapsibleTabView';
import { AboutProductTab } from './about/AboutProductTab';
import { FixedHeader } from './header/FixedHeader';
import { HeaderContent } from './header/HeaderContent';
import { HeaderFilm } from './header/HeaderFilm';
import { LessonPlayerModal } from './preview/LessonPlayerModal';
import { ProductStickyBottomBar } from './purchase/ProductStickyBottomBar';
import { useProductInfo } from './useProductInfo';

const TabNames = { Info: 'productInfo', Comments: 'rates' };

interface StorefrontPageProps {
  course: Course;
  /** Without any they have no tab. */
  commentsCount: number;
  /** Takes the course as the user has changed it. */
  onMutate: (course: Course) => void;
}

/** The page that sells a course. */
export function StorefrontPage({ course, commentsCount, onMutate }: StorefrontPageProps) {
  const { freeMode } = useAppConfig();
  const { url, subtitle, playerRef, tabView, isFullScreen, panel, ...page } =
    useProductInfo(course);
  const { product } = course;
  // Built anew with each render, so the comments tab comes and goes with status and count: a
  // published course with 0 comments has just this one tab.
  const tabs: CollapsibleTab[] = [
    {
      key: TabNames.Info,
      title: t('product.productInfo'),
      component: <AboutProductTab course={course} onPlayLesson={page.playPreview} />,
    },
  ];
  // Comments are on published courses only.
  if (product.status === 'published' && commentsCount > 0) {
    // Added last, so the information tab stays first. A course without a rating passes undefined
    // for both rating values.
    tabs.push({
      key: TabNames.Comments,
      title: t('product.rates', { n: commentsCount }),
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

  // In full screen the fixed header and the purchase bar are taken away, and in free mode the bar
  // is missing altogether. The page can't scroll while the preview panel is open. A new
  // `playerKey` makes React mount `HeaderFilm` afresh instead of updating it.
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
      {!isFullScreen && <FixedHeader goBack={page.goBack} />}
      <AppCollapsibleTabView
        ref={tabView}
        fixedHeaderHeight={PRODUCT_HEADER_HEIGHT}
        scrollEnabled={!panel.isOpen}
        renderHeader={() => (
          <>
            <HeaderFilm key={page.playerKey} product={product} />
            <HeaderContent course={course} onMutate={onMutate} />
          </>
        )}
        tabs={tabs}
      />
      {!isFullScreen && !freeMode && <ProductStickyBottomBar course={course} onMutate={onMutate} />}
      <LessonPlayerModal
        visible={panel.isOpen}
        lessons={panel.lessons}
        activeLessonIndex={panel.activeIndex}
        onLessonSelect={page.switchPreview}
      />
    </PlayerContext>
  );
}
