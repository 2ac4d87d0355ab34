/*
 * Draws the first step of the survey: a star rating with a word for the chosen value, above the
 * buttons that submit or cancel. It keeps no state of its own; a chosen star goes up through
 * `onRateChange` and comes back as `rate`.
 */
import { AppText, Rating, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { type PlainTextKey, t } from '#/texts/t';
import { WideButton } from '#/widgets/WideButton';

/**
 * Has to cover each value that the rating can give, since the label is looked up without a
 * fallback. A rate of 4 shows the text of `access.goodRate`.
 */
const RATE_LABELS: Record<number, PlainTextKey> = {
  1: 'access.badRate',
  2: 'access.notGoodRate',
  3: 'access.mediumRate',
  4: 'access.goodRate',
  5: 'access.perfectRate',
};

interface RateStepProps {
  /** 0 until a star is chosen. */
  rate: number;
  onRateChange: (rate: number) => void;
  isSaving: boolean;
  onSubmit: () => void;
  onCancel: () => void;
}

/**
 * At 0 there is no label and nothing can be submitted, so 0 never reaches the lookup or `onSubmit`
 * from here. While saving, cancelling is disabled so that the sheet is not closed from this button
 * halfway.
 */
export function RateStep({ rate, onRateChange, isSaving, onSubmit, onCancel }: RateStepProps) {
  const styles = useStyledTheme(createRateStepStyles);
  return (
    <>
      <AppText color="secondary" style={styles.description}>
        {t('access.rateDescription')}
      </AppText>
      <View style={styles.box}>
        <Rating variant="numbered" size="xl" value={rate} onValueChange={onRateChange} />
        {rate > 0 && (
          <AppText variant="Title_lg" color="secondary" textAlign="center">
            {t(RATE_LABELS[rate])}
          </AppText>
        )}
      </View>
      <View style={styles.buttons}>
        <WideButton
          title={t('access.submitRate')}
          disabled={rate === 0}
          inProgress={isSaving}
          onPress={onSubmit}
        />
        <WideButton
          title={t('common.optOut')}
          variant="neutral"
          appearance="textAction"
          disabled={isSaving}
          onPress={onCancel}
        />
      </View>
    </>
  );
}

/**
 * Stands below the component that uses it, which works because it is read only on rendering.
 */
const createRateStepStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    description: { marginBottom: spacing.sds_16 },
    box: {
      alignItems: 'center',
      gap: spacing.sds_12,
      marginBottom: spacing.sds_24,
      padding: spacing.sds_16,
      borderRadius: radius.rounded12,
      backgroundColor: color.bg.secondary,
    },
    buttons: { gap: spacing.sds_12 },
  });
