/*
 * Shows the time left as days, hours, minutes and seconds, all four worked out from one number so
 * that they turn over together.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getTimeDays, getTimeHours, getTimeMinutes, getTimeSeconds } from '#/core/time/countdown';
import { useSecondsLeft } from '#/core/time/useSecondsLeft';
import { t } from '#/texts/t';
import { TimeHolder, type TimeHolderColors } from './TimeHolder';

interface FestivalCountdownProps {
  /** Seconds, when it is first drawn; from then on it runs by the clock. */
  remainingTime: number;
  colors: TimeHolderColors;
}

export function FestivalCountdown({ remainingTime, colors }: FestivalCountdownProps) {
  // Turns the span into a moment, once: 90.7 seconds end 90 000 ms after the first draw. Redraws
  // can't put the end off, but a later remainingTime has no effect either unless the component is
  // mounted anew.
  const [end] = useState(() => Date.now() + Math.floor(remainingTime) * 1000);
  const seconds = useSecondsLeft(end);
  return (
    // Runs from left to right, as clocks do.
    <View role="timer" style={styles.row}>
      <TimeHolder {...colors} time={getTimeDays(seconds)} title={t('common.day')} />
      <TimeHolder {...colors} time={getTimeHours(seconds)} title={t('common.hour')} />
      <TimeHolder {...colors} time={getTimeMinutes(seconds)} title={t('common.minute')} />
      <TimeHolder {...colors} time={getTimeSeconds(seconds)} title={t('common.second')} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 2 },
});
