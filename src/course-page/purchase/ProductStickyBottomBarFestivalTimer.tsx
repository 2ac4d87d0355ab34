/*
 * Draws a strip with the time left in a sale campaign. The end time is parsed to milliseconds,
 * counted down in seconds by useSecondsLeft and turned into text by formatTimeLeft.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { readDate } from '#/core/time/readDate';
import { useSecondsLeft } from '#/core/time/useSecondsLeft';
import { t } from '#/texts/t';
import { formatTimeLeft } from './formatTimeLeft';

/** Counts down to the end of a sale campaign, and goes with it. */
export function ProductStickyBottomBarFestivalTimer({ endTime }: { endTime: string }) {
  const styles = useStyledTheme(createFestivalTimerStyles);
  // Parsed on the first render and then kept, so the countdown follows the endTime it was mounted
  // with. A date that can't be read becomes 0, a moment long past.
  const [end] = useState(() => readDate(endTime)?.getTime() ?? 0);
  const secondsLeft = useSecondsLeft(end);

  // Must come after the hooks, as the strip goes from shown to hidden while mounted.
  if (secondsLeft === 0) return null;
  return (
    <View style={styles.strip}>
      <Icon name="Discount1" size={20} color="dangerSelect" />
      <AppText variant="Title_sm" color="dangerSelect" allowFontScaling={false}>
        <AppText variant="Headline_xxsm" color="dangerSelect" allowFontScaling={false}>
          {formatTimeLeft(secondsLeft)}
        </AppText>{' '}
        {t('product.toEndOfDiscount')}
      </AppText>
    </View>
  );
}

/**
 * The height is fixed, which is why the texts don't scale with the system's font size. zIndex
 * keeps the strip above the content it reaches into.
 */
const createFestivalTimerStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    strip: {
      height: 24,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sds_6,
      marginTop: spacing.sds_8,
      // Into the room above the bar's content.
      marginBottom: -spacing.sds_8,
      marginHorizontal: spacing.sds_16,
      borderRadius: radius.rounded4,
      backgroundColor: color.bg.dangerLight,
      zIndex: 1,
    },
  });
