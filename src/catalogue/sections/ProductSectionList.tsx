import { StyleSheet, View } from 'react-native';
import type { ProductCard } from '#/core/records/ProductCard';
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
}

/** A titled strip of course cards, with tabs that narrow it and a way to the whole list. */
export function ProductSectionList({
  title,
  onClickSeeAll,
  isLoading = false,
  listItems,
  segment,
  onLoadMore,
  isLoadingMore,
}: ProductSectionListProps) {
  return (
    <View style={styles.section}>
      <SectionHeader title={title} onClickSeeAll={onClickSeeAll} />
      {segment && <SegmentTabs {...segment} />}
      <CourseStrip
        // Another tab shows another list, from its start.
        key={segment?.value}
        items={isLoading ? SKELETON_ITEMS : listItems}
        renderCourse={(course) => <ProductCardGrid course={course} openInNewScreen={false} />}
        onEndReached={onLoadMore}
        isLoadingMore={isLoadingMore}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { paddingTop: 32, paddingBottom: 16 } });
