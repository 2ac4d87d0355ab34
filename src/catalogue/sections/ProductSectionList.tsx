import { AppText, Spinner, type Theme, useStyledTheme, useTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { ProductCard } from '#/core/records/ProductCard';
import { Strip } from '#/widgets/strip/Strip';
import {
  PRODUCT_CARD_GRID_HEIGHT,
  PRODUCT_CARD_GRID_WIDTH,
  ProductCardGrid,
} from '../cards/ProductCardGrid';
import { ProductVerticalItemLoader } from '../cards/ProductVerticalItemLoader';
import { SegmentTabs } from './SegmentTabs';
import { ShowAllBtn } from './ShowAllBtn';
import type { Segment } from './segment';
import type { SkeletonItem } from './skeletonItems';

interface ProductSectionListProps {
  title: string;
  onClickSeeAll?: () => void;
  isLoading?: boolean;
  listItems: readonly (ProductCard | SkeletonItem)[];
  segment?: Segment;
  /** Called near the end of the strip, more than once; the loader knows whether there is more. */
  onLoadMore?: () => void;
  isLoadingMore?: boolean;
}

const ITEM_WIDTH = PRODUCT_CARD_GRID_WIDTH + 2 * 8;

/** A titled strip of course cards, with tabs that narrow it and a way to the whole list. */
export function ProductSectionList({
  title,
  onClickSeeAll,
  isLoading = false,
  listItems,
  segment,
  onLoadMore,
  isLoadingMore = false,
}: ProductSectionListProps) {
  const styles = useStyledTheme(createProductSectionStyles);
  const { color } = useTheme();

  return (
    <View style={styles.section}>
      <View style={styles.header}>
        {onClickSeeAll && <ShowAllBtn onClick={onClickSeeAll} />}
        <AppText variant="Headline_md" numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
      </View>
      {segment && <SegmentTabs {...segment} />}
      <Strip
        // Another tab shows another list, from its start.
        key={segment?.value}
        items={listItems}
        itemWidth={ITEM_WIDTH}
        height={PRODUCT_CARD_GRID_HEIGHT}
        renderItem={(item) =>
          isLoading || item.title === undefined ? (
            <ProductVerticalItemLoader />
          ) : (
            <ProductCardGrid course={item} openInNewScreen={false} />
          )
        }
        onEndReached={onLoadMore}
        footer={
          isLoadingMore && (
            <View style={styles.spinner}>
              <Spinner size={20} color={color.icon.secondary} />
            </View>
          )
        }
        style={styles.strip}
      />
    </View>
  );
}

const createProductSectionStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    section: { marginTop: spacing.sds_32 },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: spacing.sds_12,
      paddingBottom: spacing.sds_12,
    },
    title: { flex: 1 },
    strip: { paddingHorizontal: spacing.sds_4, paddingBottom: spacing.sds_16 },
    spinner: {
      height: PRODUCT_CARD_GRID_HEIGHT,
      justifyContent: 'center',
      paddingHorizontal: spacing.sds_16,
    },
  });
