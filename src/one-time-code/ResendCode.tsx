/*
 * Shows one of three things: a spinner while a code is being requested, the time left, or the
 * button to ask again.
 */
import { AppButton, AppText } from 'design-system';
import { getAllMinutes, getTimeSeconds } from '#/core/time/countdown';
import { twoDigits } from '#/core/time/twoDigits';
import { useSecondsLeft } from '#/core/time/useSecondsLeft';
import { t } from '#/texts/t';
import { BrandSpinner } from '#/widgets/BrandSpinner';

interface ResendCodeProps {
  /** The moment from which another code may be asked for. */
  time: number;
  isSending: boolean;
  hasButton: boolean;
  onPress?: () => void;
}

export function ResendCode({ time, isSending, hasButton, onPress }: ResendCodeProps) {
  const secondsLeft = useSecondsLeft(time);

  // Sending comes first, so the spinner shows even if time is left.
  if (isSending) return <BrandSpinner />;
  if (secondsLeft > 0) {
    // 75 seconds become 1 and 15, padded and joined to "01:15".
    const clock = [getAllMinutes(secondsLeft), getTimeSeconds(secondsLeft)].map(twoDigits);
    return (
      <AppText textAlign="center">
        {clock.join(':')} {t('login.untilResendCode')}
      </AppText>
    );
  }
  // Without a button this yields false, which React renders as nothing.
  return (
    hasButton && (
      <AppButton
        title={t('login.resendCode')}
        size="lg"
        appearance="text"
        iconRight="Refreshright"
        onPress={onPress}
      />
    )
  );
}
