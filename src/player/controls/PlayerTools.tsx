/*
 * Lays out the player's secondary buttons and passes each press to the player, keeping no state
 * itself. Icons, labels and the dimmed look are derived from the player at each drawing. Quality
 * and speed don't change here: their buttons only ask for a menu by name, and PlayerMenu makes the
 * choice.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import type { PlayerState } from '../playback/usePlayer';
import { PlayerButton } from './PlayerButton';

/** The small buttons of the controls, from the right edge. */
export function PlayerTools({ player }: { player: PlayerState }) {
  const styles = useStyledTheme(createPlayerToolsStyles);
  const { fullScreen, mute, openMenu } = player;
  // The key is built from the value, so a speed of 2 needs a text under "player.speed.2". A new
  // speed needs its text too.
  const speed = t(`player.speed.${player.selectedSpeed}`);

  // Full screen and quality make sense only with a picture, so they come and go together. The
  // speed button shows just its value, hence the label that puts the title before it.
  return (
    <View style={styles.tools}>
      {player.hasPicture && (
        <>
          <PlayerButton
            icon={fullScreen ? 'ArrowsDiagonalContract' : 'ScreenSize1'}
            label={t('player.fullScreen')}
            onPress={player.toggleFullScreen}
          />
          <PlayerButton
            icon="Setting"
            label={t('player.settings')}
            onPress={() => openMenu('quality')}
          />
        </>
      )}
      <PlayerButton
        icon={mute ? 'VolumeOff' : 'VolumeUp'}
        label={t('player.mute')}
        onPress={player.onMute}
      />
      {player.hasSubtitle && (
        <PlayerButton
          icon="Subtitle"
          label={t('player.subtitle')}
          onPress={player.toggleSubtitle}
          style={!player.showSubtitle && styles.off}
        />
      )}
      <Pressable
        role="button"
        aria-label={`${t('player.speedTitle')} ${speed}`}
        hitSlop={8}
        onPress={() => openMenu('speed')}
      >
        <AppText variant="Title_sm" color="alwaysWhite">
          {speed}
        </AppText>
      </Pressable>
    </View>
  );
}

/**
 * Dimmed subtitles are only switched off: the button still takes presses, so they can be switched
 * on again.
 */
const createPlayerToolsStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    tools: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_16 },
    off: { opacity: 0.5 },
  });
