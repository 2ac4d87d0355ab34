import { StyleSheet, View } from 'react-native';
import { MarkedText } from '#/texts/MarkedText';
import { t } from '#/texts/t';
import { AppText } from '#/widgets/older-kit/AppText';
import { useTheme } from '#/widgets/older-kit/theme/useTheme';
import { FestivalBand } from './FestivalBand';
import { FestivalCountdown } from './FestivalCountdown';
import { GoldText } from './GoldText';

interface FestivalAmazingHeaderProps {
  remainingTime: number;
  /** In thousands of toman. */
  price?: string | number;
  tutorialCount?: string | number;
}

/** Any of some courses for one price. */
export function FestivalAmazingHeader({
  remainingTime,
  price = '',
  tutorialCount = '',
}: FestivalAmazingHeaderProps) {
  const { palette } = useTheme();
  const elements = { bold: (text: string) => <GoldText>{text}</GoldText> };
  return (
    <FestivalBand colors={['#87A5E8', '#0B2360']} sign="gift">
      <View style={styles.texts}>
        <AppText textAlign="center" color={palette.white}>
          <MarkedText
            textKey="festival.amazing_first_line"
            values={{ price: `${price} ${t('common.thousand')} ${t('common.toman')}` }}
            elements={elements}
          />
        </AppText>
        <AppText textAlign="center" color={palette.white}>
          <MarkedText
            textKey="festival.amazing_second_line"
            values={{ count: tutorialCount, price: `${price} ${t('common.thousandToman')}` }}
            elements={elements}
          />
        </AppText>
      </View>
      <FestivalCountdown
        remainingTime={remainingTime}
        colors={{ timeBackColor: '#ED752F', titleBackColor: '#F7CBA7', timeColor: palette.white }}
      />
    </FestivalBand>
  );
}

const styles = StyleSheet.create({ texts: { marginVertical: 8 } });
