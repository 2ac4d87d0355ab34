/*
 * Fills a FestivalBand with a single line that names the discount, its marked parts styled by
 * inGold. A discount of 30 becomes 30 and the word for percent; without one, only the word
 * remains.
 */
import { MarkedText } from '#/texts/MarkedText';
import { t } from '#/texts/t';
import { AppText } from '#/widgets/older-kit/AppText';
import { palette } from '#/widgets/older-kit/theme/palette';
import { FestivalBand } from './FestivalBand';
import { inGold } from './inGold';

interface FestivalDiscountHeaderProps {
  /**
   * In seconds; the band hands it on to its countdown.
   */
  remainingTime: number;
  /** In percent. */
  discount?: string | number;
}

/** A percentage off each course. */
export const FestivalDiscountHeader = ({
  remainingTime,
  discount = '',
}: FestivalDiscountHeaderProps) => (
  <FestivalBand
    colors={['#72ECDF', '#265C53']}
    sign="percent"
    remainingTime={remainingTime}
    timeColors={{
      timeBackColor: '#FFC267',
      titleBackColor: '#FFDEA2',
      timeColor: palette.zinc10,
    }}
  >
    <AppText textAlign="center" color={palette.white}>
      <MarkedText
        textKey="festival.discount_header_line"
        values={{ discount: `${discount} ${t('festival.percent')}` }}
        elements={inGold}
      />
    </AppText>
  </FestivalBand>
);
