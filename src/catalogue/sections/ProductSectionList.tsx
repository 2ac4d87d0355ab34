import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { ProductCard } from '#/core/records/ProductCard';
import { ProductCardGrid } from '../cards/ProductCardGrid';
import { CourseStrip } from './CourseStrip';
import { SegmentTabs } from './SegmentTabs';
import { ShowAllBtn } from './ShowAllBtn';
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
  const styles = useStyledTheme(createProductSectionStyles);
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        {onClickSeeAll && <ShowAllBtn onClick={onClickSeeAll} />}
        <AppText variant="Headline_md" numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
      </View>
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

const createProductSectionStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    section: { paddingTop: spacing.sds_32, paddingBottom: spacing.sds_16 },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: spacing.sds_12,
      paddingBottom: spacing.sds_12,
    },
    title: { flex: 1 },
  });
