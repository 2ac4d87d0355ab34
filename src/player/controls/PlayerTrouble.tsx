/*
 * Shows one message for the given kind of trouble, centred over the player. A slow video also gets
 * a spinner, as it may still come.
 */
import { AppButton, AppText, commonStyles } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { BrandSpinner } from '#/widgets/BrandSpinner';
import type { Trouble } from '../playback/useTrouble';

interface PlayerTroubleProps {
  trouble: Trouble;
  onRetry: () => void;
}

/**
 * "satisfies" makes a kind of trouble without a text a type error, while "as const" keeps the
 * exact keys for t.
 */
const WORDS = {
  offline: 'splashScreen.noInternetAccess',
  failed: 'errors.errPageTitle',
  slow: 'player.slow',
} as const satisfies Record<Trouble, string>;

/** Why the video doesn't play. A connection that comes back resumes it by itself. */
export function PlayerTrouble({ trouble, onRetry }: PlayerTroubleProps) {
  // Offline has no retry button, since a returning connection resumes the video; the other kinds
  // offer one.
  return (
    <View style={[styles.box, commonStyles.gap8]}>
      {trouble === 'slow' && <BrandSpinner size={24} />}
      <AppText variant="Title_md_medium" color="alwaysWhite" textAlign="center">
        {t(WORDS[trouble])}
      </AppText>
      {trouble !== 'offline' && (
        <AppButton title={t('common.retry')} size="sm" onPress={onRetry} style={styles.retry} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  retry: { alignSelf: 'center' },
  box: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
