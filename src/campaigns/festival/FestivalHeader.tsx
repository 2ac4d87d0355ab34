/*
 * Picks the header by the campaign's type: a "wonder" hands over its price and number of courses,
 * while the rest, a missing type included, hand over discount_text as a discount.
 */
import { FestivalAmazingHeader } from './FestivalAmazingHeader';
import { FestivalDiscountHeader } from './FestivalDiscountHeader';
import type { Festival } from './festivalApi';

interface FestivalHeaderProps {
  festival: Festival;
  remainingTime: number;
}

export const FestivalHeader = ({ festival, remainingTime }: FestivalHeaderProps) =>
  festival.type === 'wonder' ? (
    <FestivalAmazingHeader
      remainingTime={remainingTime}
      price={festival.discount_text}
      tutorialCount={festival.special_text}
    />
  ) : (
    <FestivalDiscountHeader remainingTime={remainingTime} discount={festival.discount_text} />
  );
