import { Spinner, useTheme } from 'design-system';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductCard } from '#/core/records/ProductCard';
import type { RightToLeftScrollerHandle } from '#/widgets/strip/RightToLeftScrollerProps';
import { Strip } from '#/widgets/strip/Strip';
import { CARD_EXTENT, getCardHeight } from '../cards/cardFrame';
import { ProductVerticalItemLoader } from '../cards/ProductVerticalItemLoader';
import type { SkeletonItem } from './skeletonItems';

interface CourseStripProps {
  items: readonly (ProductCard | SkeletonItem)[];
  renderCourse: (course: ProductCard) => ReactNode;
  /** Its cards end with what a subscription offers. */
  hasSubscriptionFooters?: boolean;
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
  hasSubscriptionFooters,
  onEndReached,
  isLoadingMore = false,
  ref,
}: CourseStripProps) {
  const theme = useTheme();
  return (
    <Strip
      ref={ref}
      items={items}
      itemWidth={CARD_EXTENT}
      height={getCardHeight(theme, hasSubscriptionFooters)}
      renderItem={(item) =>
        'isSkeleton' in item ? <ProductVerticalItemLoader /> : renderCourse(item)
      }
      onEndReached={onEndReached}
      footer={
        isLoadingMore && (
          <View style={styles.spinner}>
            <Spinner size={20} color={theme.color.icon.secondary} />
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
