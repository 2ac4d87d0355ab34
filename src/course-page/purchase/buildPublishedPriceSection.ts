/*
 * Turns a price and an optional campaign into the props for the purchase bar's price.
 */
import type { StickyButton } from 'design-system';
import type { ComponentProps } from 'react';
import { formatPrice } from '#/core/product/price';
import type { Product } from '#/core/records/Product';
import type { SaleCampaign } from '#/core/records/SaleCampaign';
import { t } from '#/texts/t';

type PriceSection = Pick<
  ComponentProps<typeof StickyButton>,
  'title' | 'titleIcon' | 'subtitle' | 'subtitleTextStyle' | 'badge'
>;

/** What a course costs now, and what it costs without its campaign, as the purchase bar takes it. */
export function buildPublishedPriceSection({
  price = 0,
  sorv_festival: campaign,
}: Pick<Product, 'price' | 'sorv_festival'>): PriceSection {
  // A missing price counts as free too, and any campaign is then ignored.
  if (price === 0) return { title: t('course.free') };
  // A price of 500 with a campaign total of 400 gives the title 400 and a struck-out 500. A total
  // of 0 is kept, as `??` gives way only to null and undefined.
  return {
    title: String(campaign?.total_price ?? price),
    titleIcon: { name: 'TomanMedium', size: 22, color: 'primary' },
    ...(campaign && {
      subtitle: formatPrice(price),
      subtitleTextStyle: { textDecorationLine: 'line-through' },
      badge: { label: getReduction(campaign), size: 'sm' },
    }),
  };
}

/**
 * A percentage of 0 or a fixed amount gets the general label.
 */
const getReduction = ({ is_percent, discount_value }: SaleCampaign) =>
  is_percent && discount_value ? `${formatPrice(discount_value)} %` : t('festival.amazing');
