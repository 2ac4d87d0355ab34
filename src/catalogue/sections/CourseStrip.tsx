import { Spinner, useTheme } from 'design-system';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductCard } from '#/core/records/ProductCard';
import type { RightToLeftScrollerHandle } from '#/widgets/strip/RightToLeftScrollerProps';
import { Strip } from '#/widgets/strip/Strip';
import { CARD_EXTENT, PRODUCT_CARD_GRID_HEIGHT } from '../cards/cardFrame';
import { ProductVerticalItemLoader } from '../cards/ProductVerticalItemLoader';
import type { SkeletonItem } from './skeletonItems';

interface CourseStripProps {
  items: readonly (ProductCard | SkeletonItem)[];
  renderCourse: (course: ProductCard) => ReactNode;
  height?: number;
  /** Called near the end of the strip, more than once; the loader knows whether there is more. */
  onEndReached?: () => void;
  isLoadingMore?: boolean;
  /** Moves the strip. */
  ref?: Ref<RightToLeftScrollerHandle>;
}

/** A row of upright cards, from the right. */
export function CourseStrip({
  items,
  renderCourse,
  height = PRODUCT_CARD_GRID_HEIGHT,
  onEndReached,
  isLoadingMore = false,
  ref,
}: CourseStripProps) {
  const { color } = useTheme();
  return (
    <Strip
      ref={ref}
      items={items}
      itemWidth={CARD_EXTENT}
      height={height}
      renderItem={(item) =>
        'isSkeleton' in item ? <ProductVerticalItemLoader /> : renderCourse(item)
      }
      onEndReached={onEndReached}
      footer={
        isLoadingMore && (
          <View style={styles.spinner}>
            <Spinner size={20} color={color.icon.secondary} />
          </View>
        )
      }
      style={styles.strip}
    />
  );
}

const styles = StyleSheet.create({
  strip: { paddingHorizontal: 4 },
  spinner: { justifyContent: 'center', paddingHorizontal: 16 },
});
