import { AppText, Spinner, useTheme } from 'design-system';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';
import { getCardHeight } from '../cards/cardFrame';
import { ProductCardGrid } from '../cards/ProductCardGrid';
import { CourseStrip } from './CourseStrip';
import { SectionHeader } from './SectionHeader';
import { SegmentTabs } from './SegmentTabs';
import type { Segment } from './segment';
import { SKELETON_ITEMS, type SkeletonItem } from './skeletonItems';

interface ProductSectionListProps {
  title: string;
  onClickSeeAll?: () => void;
  isLoading?: boolean;
  listItems: readonly (ProductCard | SkeletonItem)[];
  segment?: Segment;
  onLoadMore?: () => void;
  isLoadingMore?: boolean;
  /** The last page had no card for the strip: the next one is asked for while the strip can be seen. */
  isSeeking?: boolean;
  /** Draws nothing once the list has come without a card. */
  isHiddenWhenEmpty?: boolean;
}

/** Between two pages without a card for the strip: a platform may have hundreds of them. */
const PAUSE = 500;

/** A titled strip of course cards, with tabs that narrow it and a way to the whole list. */
export function ProductSectionList({
  title,
  onClickSeeAll,
  isLoading = false,
  listItems,
  segment,
  onLoadMore,
  isLoadingMore = false,
  isSeeking = false,
  isHiddenWhenEmpty = false,
}: ProductSectionListProps) {
  const theme = useTheme();
  const { height: screenHeight } = useWindowDimensions();
  const section = useRef<View>(null);

  const askInView = useEffectEvent(() =>
    section.current?.measureInWindow((_x, y, _width, height) => {
      if (y < screenHeight && y + height > 0) onLoadMore?.();
    }),
  );
  useEffect(() => {
    if (!isSeeking) return;
    const timer = setInterval(askInView, PAUSE);
    return () => clearInterval(timer);
  }, [isSeeking]);

  if (isHiddenWhenEmpty && !isLoading && listItems.length === 0) return null;
  return (
    <View ref={section} style={styles.section}>
      <SectionHeader title={title} onClickSeeAll={onClickSeeAll} />
      {segment && <SegmentTabs {...segment} />}
      {!isLoading && listItems.length === 0 ? (
        <View style={[styles.empty, { height: getCardHeight(theme) }]}>
          {isLoadingMore ? (
            <Spinner color={theme.color.icon.secondary} />
          ) : (
            <AppText color="secondary">{t('explore.placeholderTitle')}</AppText>
          )}
        </View>
      ) : (
        <CourseStrip
          // Another tab shows another list, from its start.
          key={segment?.value}
          items={isLoading ? SKELETON_ITEMS : listItems}
          renderCourse={(course) => <ProductCardGrid course={course} openInNewScreen={false} />}
          onEndReached={isLoading ? undefined : onLoadMore}
          isLoadingMore={isLoadingMore}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 32, paddingBottom: 16 },
  // As high as a strip: what stands below stays in its place from tab to tab.
  empty: { alignItems: 'center', justifyContent: 'center' },
});
