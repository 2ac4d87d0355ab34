import { AppButton, AppText, commonStyles, Spinner, useTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import type { Trouble } from '../playback/useTrouble';

interface PlayerTroubleProps {
  trouble: Trouble;
  onRetry: () => void;
}

const WORDS = {
  offline: 'splashScreen.noInternetAccess',
  failed: 'errors.errPageTitle',
  slow: 'player.slow',
} as const satisfies Record<Trouble, string>;

/** Why the video doesn't play. A connection that comes back resumes it by itself. */
export function PlayerTrouble({ trouble, onRetry }: PlayerTroubleProps) {
  const { color } = useTheme();
  return (
    <View style={[styles.box, commonStyles.gap8]}>
      {trouble === 'slow' && <Spinner size={24} color={color.icon.brand} />}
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
