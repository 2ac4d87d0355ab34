import { AppButton, AppText, toPersianDigits } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { getAllMinutes, getTimeSeconds } from '#/core/time/countdown';
import { twoDigits } from '#/core/time/twoDigits';
import { useSecondsLeft } from '#/core/time/useSecondsLeft';
import { t } from '#/texts/t';

interface ResendRowProps {
  /** The moment from which the platform sends another code. */
  resendAt: number;
  onResend: () => void;
}

/** Counts down to another code, and then offers it. */
export function ResendRow({ resendAt, onResend }: ResendRowProps) {
  const secondsLeft = useSecondsLeft(resendAt);
  const time = `${getAllMinutes(secondsLeft)}:${twoDigits(getTimeSeconds(secondsLeft))}`;

  return (
    <View style={styles.row}>
      {secondsLeft > 0 ? (
        <AppText variant="Body_sm" color="secondary" textAlign="center">
          {t('login.timeRemainToResend', { time: toPersianDigits(time) })}
        </AppText>
      ) : (
        <AppButton title={t('login.resendCode')} appearance="text" onPress={onResend} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the button, so that nothing moves when it comes.
  row: { height: 32, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
