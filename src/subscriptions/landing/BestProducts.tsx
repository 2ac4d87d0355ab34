/*
 * Shows a heading, a row of category chips and a strip with the courses of the selected category.
 * The chips come from a constant list, while the selection, the counts and the courses come from
 * useBestProducts. A press on a chip goes to that hook, and the new category id comes back to mark
 * the chip and to restart the strip.
 */
import { AppText, Chip, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { ProductCardGrid } from '#/catalogue/cards/ProductCardGrid';
import { CourseStrip } from '#/catalogue/sections/CourseStrip';
import { t } from '#/texts/t';
import { RightToLeftScroller } from '#/widgets/strip/RightToLeftScroller';
import { BEST_PRODUCT_CATEGORIES } from './bestProductCategories';
import { SubscriptionMoreCoursesLink } from './SubscriptionMoreCoursesLink';
import { useBestProducts } from './useBestProducts';

/** The courses that most people buy one by one. */
export function BestProducts() {
  // The heading and the chips don't wait for courses; the strip alone is left out while products
  // is empty, so another category can still be chosen then.
  const best = useBestProducts();
  const styles = useStyledTheme(createBestProductsStyles);
  return (
    <View style={styles.section}>
      <View style={styles.titles}>
        <AppText role="heading" variant="Headline_md">
          {t('subscription.bestProducts')}
        </AppText>
        <AppText variant="Body_sm" color="secondary">
          {t('subscription.bestProductsDescription', { categories: best.categoriesCount })}
        </AppText>
      </View>
      <RightToLeftScroller contentStyle={styles.chips}>
        {BEST_PRODUCT_CATEGORIES.map(({ id, title }) => {
          // Derived from the hook's id instead of being kept in the chip, so two chips can't be
          // selected at once as long as the ids differ.
          const selected = id === best.selectedCategoryId;
          return (
            <Chip
              key={id}
              label={title}
              size="lg"
              type="rounded"
              color="default"
              variant={selected ? 'fill' : 'light'}
              selected={selected}
              onPress={() => best.handleCategoryPress(id)}
            />
          );
        })}
        <SubscriptionMoreCoursesLink
          label={t('subscription.moreCourses', { n: best.productsCount })}
          onPress={best.handleSeeAllPress}
        />
      </RightToLeftScroller>
      {best.products.length > 0 && (
        <CourseStrip
          // Another category's courses are looked at from their first.
          key={best.selectedCategoryId}
          items={best.products}
          hasSubscriptionFooters
          renderCourse={(course) => (
            <ProductCardGrid course={course} openInNewScreen={false} renderSubscriptionFooter />
          )}
        />
      )}
    </View>
  );
}

/**
 * The section has no horizontal padding of its own: the titles and the chips bring theirs, so the
 * scroller spans the full width and chips can slide up to its edges. In a left-to-right layout
 * row-reverse puts the first chip at the right.
 */
const createBestProductsStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    section: { gap: spacing.sds_16, marginVertical: spacing.sds_32 },
    titles: { paddingHorizontal: spacing.sds_16 },
    chips: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_16,
    },
  });
