/*
 * Renders a header with a see-all button above a plain column of course cards, or of placeholders
 * while loading. Nothing here scrolls or recycles rows, so every course in data is mounted at
 * once.
 */
import { StyleSheet, View } from 'react-native';
import { ProductHorizontalItem } from '#/catalogue/cards/ProductHorizontalItem';
import { ProductHorizontalItemLoader } from '#/catalogue/cards/ProductHorizontalItemLoader';
import { createLoaderItems } from '#/core/product/placeholderItems';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import { palette } from '#/widgets/older-kit/theme/palette';
import { spacing } from '#/widgets/older-kit/theme/spacing';

interface VerticalProductsListProps {
  title: string;
  /**
   * Shown in the given order. The ids must be unique, as they serve as React keys; an empty array
   * leaves just the header.
   */
  data: readonly ProductCard[];
  /**
   * Goes before data: while true, placeholders stand there even if courses have been passed.
   */
  loading?: boolean;
  onClickSeeAll: () => void;
}

/** A few courses under each other, for a page that scrolls itself. */
export function VerticalProductsList({
  title,
  data,
  loading = false,
  onClickSeeAll,
}: VerticalProductsListProps) {
  return (
    <View>
      <View style={styles.header}>
        <NativeAppText variant="ButtonText" color="onBackground">
          {title}
        </NativeAppText>
        <AppButton title={t('common.seeAll')} variant="text" onPress={onClickSeeAll} />
      </View>
      {loading
        ? createLoaderItems(4).map(({ id }) => <ProductHorizontalItemLoader key={id} />)
        : data.map((course, place) => (
            <View key={course.id} style={place > 0 && styles.divided}>
              <ProductHorizontalItem course={course} openInNewScreen={false} />
            </View>
          ))}
    </View>
  );
}

/**
 * The divider is the top border of each course after the first, so three courses have two lines
 * between them and none at the outer edges.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.sizeSpacing4,
  },
  divided: { borderTopWidth: 1, borderColor: palette.zinc03 },
});
