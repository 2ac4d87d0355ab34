/*
 * Fills a FestivalBand with two lines that name the price and the number of courses. MarkedText
 * puts the values into the translated lines and takes the look of the marked parts from inGold.
 */
import { MarkedText } from '#/texts/MarkedText';
import { t } from '#/texts/t';
import { AppText } from '#/widgets/older-kit/AppText';
import { palette } from '#/widgets/older-kit/theme/palette';
import { FestivalBand } from './FestivalBand';
import { inGold } from './inGold';

interface FestivalAmazingHeaderProps {
  /**
   * In seconds, as the countdown inside the band takes it.
   */
  remainingTime: number;
  /** In thousands of toman. */
  price?: string | number;
  /**
   * When it is missing the line is still drawn, with an empty count; likewise a missing price
   * leaves only its unit, while 99 gives 99 followed by the words for thousand toman.
   */
  tutorialCount?: string | number;
}

/** Any of some courses for one price. */
export const FestivalAmazingHeader = ({
  remainingTime,
  price = '',
  tutorialCount = '',
}: FestivalAmazingHeaderProps) => (
  <FestivalBand
    colors={['#87A5E8', '#0B2360']}
    sign="gift"
    remainingTime={remainingTime}
    timeColors={{ timeBackColor: '#ED752F', titleBackColor: '#F7CBA7', timeColor: palette.white }}
  >
    <AppText textAlign="center" color={palette.white}>
      <MarkedText
        textKey="festival.amazing_first_line"
        values={{ price: `${price} ${t('common.thousand')} ${t('common.toman')}` }}
        elements={inGold}
      />
    </AppText>
    <AppText textAlign="center" color={palette.white}>
      <MarkedText
        textKey="festival.amazing_second_line"
        values={{ count: tutorialCount, price: `${price} ${t('common.thousandToman')}` }}
        elements={inGold}
      />
    </AppText>
  </FestivalBand>
);
