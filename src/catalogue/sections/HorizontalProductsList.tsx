import { Chip, type Theme, useStyledTheme } from 'design-system';
import { type Ref, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';
import type { PickerItem } from '#/widgets/sheets/DataPicker';
import { RightToLeftScroller } from '#/widgets/strip/RightToLeftScroller';
import type { RightToLeftScrollerHandle } from '#/widgets/strip/RightToLeftScrollerProps';
import { ProductVerticalItem } from '../cards/ProductVerticalItem';
import { CourseStrip } from './CourseStrip';
import { SectionHeader } from './SectionHeader';
import { SKELETON_ITEMS } from './skeletonItems';

interface HorizontalProductsListProps {
  title: string;
  data: readonly ProductCard[];
  /** Shows placeholders in place of the courses. */
  loading?: boolean;
  /** Chips over the cards; the one with the id 0 is chosen at first. */
  filters?: readonly PickerItem<number>[];
  onSelectFilter?: (id: number) => void;
  onClickSeeAll?: () => void;
  /** Opens a course's page on top of the one that is open already. */
  openProductsInNewScreen?: boolean;
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A titled strip of the upright cards. What is in it is its owner's business. */
export function HorizontalProductsList({
  title,
  data,
  loading = false,
  filters,
  onSelectFilter,
  onClickSeeAll,
  openProductsInNewScreen = true,
  ...box
}: HorizontalProductsListProps) {
  const styles = useStyledTheme(createHorizontalProductsListStyles);
  const strip = useRef<RightToLeftScrollerHandle>(null);
  const [selectedId, setSelectedId] = useState(0);

  const select = (id: number) => {
    strip.current?.scrollTo(0, true);
    setSelectedId(id);
    onSelectFilter?.(id);
  };

  return (
    <View {...box}>
      <SectionHeader title={title} seeAllText={t('common.seeAll')} onClickSeeAll={onClickSeeAll} />
      {filters && (
        <RightToLeftScroller contentStyle={styles.chips}>
          {filters.map((chip) => (
            <Chip
              key={chip.id}
              label={chip.title}
              color="default"
              variant={chip.id === selectedId ? 'fill' : 'outline'}
              type="rounded"
              onPress={() => select(chip.id)}
            />
          ))}
        </RightToLeftScroller>
      )}
      <CourseStrip
        ref={strip}
        items={loading ? SKELETON_ITEMS : data}
        renderCourse={(course) => (
          <ProductVerticalItem course={course} openInNewScreen={openProductsInNewScreen} />
        )}
      />
    </View>
  );
}

const createHorizontalProductsListStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    chips: {
      flexDirection: 'row-reverse',
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_12,
      paddingBottom: spacing.sds_12,
    },
  });
