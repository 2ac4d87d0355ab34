/*
 * Lays out a titled strip of courses, with a button to see more if asked. The large size is plain;
 * the small one puts a coloured band with a percent drawing behind the title and the upper part of
 * the strip. The component keeps no state and leaves to its caller where the button leads.
 */
import { StyleSheet, View } from 'react-native';
import { ProductVerticalItem } from '#/catalogue/cards/ProductVerticalItem';
import { CourseStrip } from '#/catalogue/sections/CourseStrip';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import { palette } from '#/widgets/older-kit/theme/palette';
import { LineDrawing } from '#/widgets/pictures/LineDrawing';

interface PromotionHorizontalProductsListProps {
  title?: string;
  data: readonly ProductCard[];
  /** The small one stands on a band of its campaign's colour. */
  size?: 'lg' | 'sm';
  /**
   * Matters in the small size alone; without it the band falls back to palette.primary09.
   */
  promotionColor?: string;
  /**
   * The button appears by this flag and not by the presence of onClickSeeAll, so pass both
   * together.
   */
  showSeeAll?: boolean;
  onClickSeeAll?: () => void;
}

export function PromotionHorizontalProductsList({
  title,
  data,
  size = 'lg',
  promotionColor,
  showSeeAll = false,
  onClickSeeAll,
}: PromotionHorizontalProductsListProps) {
  const isSmall = size === 'sm';
  // The band must stay the first child: it is positioned absolutely and takes no room, and the
  // header and courses paint over it because they come later.
  return (
    <View style={styles.section}>
      {isSmall && (
        <View style={[styles.band, { backgroundColor: promotionColor ?? palette.primary09 }]}>
          <LineDrawing name="percent" size={120} color="#FFFFFF33" />
        </View>
      )}
      <View style={styles.header}>
        <NativeAppText
          role="heading"
          variant={isSmall ? 'ButtonText' : 'Subheadline01'}
          color={isSmall ? palette.white : 'title'}
          numberOfLines={isSmall && showSeeAll ? 2 : 1}
          adjustsFontSizeToFit
          style={[styles.title, isSmall && showSeeAll && styles.narrowTitle]}
        >
          {title}
        </NativeAppText>
        {showSeeAll && (
          <AppButton
            title={t('common.watchAll')}
            iconLeft="chevron-left"
            variant={isSmall ? 'fill' : 'text'}
            color={isSmall ? 'tertiary' : 'primary'}
            onPress={onClickSeeAll}
          />
        )}
      </View>
      <CourseStrip
        items={data}
        renderCourse={(course) => <ProductVerticalItem course={course} />}
      />
    </View>
  );
}

/**
 * The reversed row puts the title at the right and the button at the left. The fixed title width
 * applies just where the small size has a button, and there the title may run to two lines.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: 24 },
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 200,
    alignItems: 'flex-end',
    overflow: 'hidden',
  },
  header: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 16,
    paddingHorizontal: 16,
  },
  title: { flexShrink: 1, marginLeft: 8 },
  narrowTitle: { width: 180 },
});
