/*
 * Puts one text beside the action, chosen by ownership and status, and adds a reduction line for a
 * course that is still for sale. The subscription does not change the text; it only hides the
 * reduction.
 */
import { AppText } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { getUnpublishedProductFooterLabelKey } from '#/core/product/getUnpublishedProductFooterLabelKey';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';
import { getProgress, isPublished } from './courseFacts';
import { ReductionLine } from './ReductionLine';
import { getPriceText } from './sale';

interface VerticalPriceProps {
  course: ProductCard;
  isSubscriptionActive: boolean;
}

/** What stands beside the action of an upright card: the price, the progress or the stage. */
export function VerticalPrice({ course, isSubscriptionActive }: VerticalPriceProps) {
  const isForSale = isPublished(course) && !course.is_buy;
  return (
    <View style={styles.price}>
      <AppText variant={isForSale ? 'Title_xsm' : 'Body_xxsm'} numberOfLines={2}>
        {priceText(course)}
      </AppText>
      {isForSale && !isSubscriptionActive && <ReductionLine course={course} />}
    </View>
  );
}

function priceText(course: ProductCard): string {
  const progress = getProgress(course);
  // Ownership is asked first, so a bought course shows no price or stage, whether published or
  // not. At 0 its text is empty, and at 35 it is course.yourProgress with 35.
  if (course.is_buy) return progress > 0 ? t('course.yourProgress', { n: progress }) : '';
  if (isPublished(course)) return getPriceText(course);
  // Left for courses that are neither bought nor published.
  return t(getUnpublishedProductFooterLabelKey(course.status) ?? 'course.status.publishing');
}

const styles = StyleSheet.create({
  // The former price stands over the price, and is read after it.
  price: { flexGrow: 1, flexDirection: 'column-reverse', alignItems: 'flex-end' },
});
