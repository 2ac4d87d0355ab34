import { AppButton, AppText, commonStyles } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import type { PlayerState } from '../playback/usePlayer';

interface PlayerTroubleProps {
  trouble: NonNullable<PlayerState['trouble']>;
  onRetry: () => void;
}

/** Why the video doesn't play. A connection that comes back resumes it by itself. */
export const PlayerTrouble = ({ trouble, onRetry }: PlayerTroubleProps) => (
  <View style={[styles.box, commonStyles.gap8]}>
    <AppText variant="Title_md_medium" color="alwaysWhite" textAlign="center">
      {t(trouble === 'offline' ? 'splashScreen.noInternetAccess' : 'errors.errPageTitle')}
    </AppText>
    {trouble === 'failed' && (
      <AppButton title={t('common.retry')} size="sm" onPress={onRetry} style={styles.retry} />
    )}
  </View>
);

const styles = StyleSheet.create({
  retry: { alignSelf: 'center' },
  box: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
