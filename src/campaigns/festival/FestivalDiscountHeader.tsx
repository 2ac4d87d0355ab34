import { StyleSheet } from 'react-native';
import { MarkedText } from '#/texts/MarkedText';
import { t } from '#/texts/t';
import { AppText } from '#/widgets/older-kit/AppText';
import { useTheme } from '#/widgets/older-kit/theme/useTheme';
import { FestivalBand } from './FestivalBand';
import { FestivalCountdown } from './FestivalCountdown';
import { GoldText } from './GoldText';

interface FestivalDiscountHeaderProps {
  remainingTime: number;
  /** In percent. */
  discount?: string | number;
}

/** A percentage off each course. */
export function FestivalDiscountHeader({
  remainingTime,
  discount = '',
}: FestivalDiscountHeaderProps) {
  const { palette } = useTheme();
  return (
    <FestivalBand colors={['#72ECDF', '#265C53']} sign="percent">
      <AppText textAlign="center" color={palette.white} style={styles.text}>
        <MarkedText
          textKey="festival.discount_header_line"
          values={{ discount: `${discount} ${t('festival.percent')}` }}
          elements={{ bold: (text) => <GoldText>{text}</GoldText> }}
        />
      </AppText>
      <FestivalCountdown
        remainingTime={remainingTime}
        colors={{
          timeBackColor: '#FFC267',
          titleBackColor: '#FFDEA2',
          timeColor: palette.zinc10,
        }}
      />
    </FestivalBand>
  );
}

const styles = StyleSheet.create({ text: { marginVertical: 8 } });
