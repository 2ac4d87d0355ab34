/*
 * Draws the layer of controls over the video: play and skip buttons in the centre, the seek bar,
 * the tools and the clock below. Everything it shows comes from `player`, and each press goes back
 * to a method of it. Its one state of its own is the place a finger is dragging to, which the
 * clock shows before the player is told. When there is trouble, the message takes the place of the
 * centre buttons while the lower bar stays.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { useKeptFocus } from 'design-system/foundation';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { msToHMS } from '#/core/time/playerTime';
import { keyFocus } from '#/platform/keyFocus';
import { t } from '#/texts/t';
import type { PlayerState } from '../playback/usePlayer';
import { PlayerButton } from './PlayerButton';
import { PlayerTools } from './PlayerTools';
import { PlayerTrouble } from './PlayerTrouble';
import { SeekBar } from './SeekBar';

/** What the viewer plays, seeks and sets with; it lies over the video. */
export function PlayerControls({ player }: { player: PlayerState }) {
  const styles = useStyledTheme(createPlayerControlsStyles);
  const insets = useSafeAreaInsets();
  // A notch may lie at any side of a turned phone.
  const clearOfEdges = {
    marginLeft: insets.left,
    marginRight: insets.right,
    paddingBottom: insets.bottom,
  };
  const { pos, duration, state, trouble, fullScreen } = player;
  /** Where a drag would lead; the clock tells while the finger is down. */
  const [aim, setAim] = useState<number | null>(null);
  // Rounds to whole seconds: 12,345 ms becomes 12,000 and 12,500 becomes 13,000. `??` and not
  // `||`, because a drag to the very start gives 0, which must count.
  const second = Math.round((aim ?? pos) / 1000) * 1000;
  // Shared by the large button and the small one beside the clock, so the two can't disagree. Any
  // state but `play`, the end included, offers to play.
  const toggle =
    state === 'play'
      ? ({ icon: 'PauseFill', label: t('player.pause'), onPress: player.onPause } as const)
      : ({ icon: 'PlaySharpFill', label: t('player.play'), onPress: player.onPlay } as const);

  return (
    <Animated.View
      entering={FadeIn.duration(150)}
      exiting={FadeOut}
      {...useKeptFocus(!player.menu)}
      {...keyFocus(player.holdOverlay)}
      style={styles.layer}
    >
      <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.5)']} style={styles.shade} />
      {trouble ? (
        <PlayerTrouble trouble={trouble} onRetry={player.retry} />
      ) : (
        <View style={styles.centre}>
          <PlayerButton
            icon="Refreshleft"
            label={t('player.back')}
            onPress={player.onBackward}
            style={styles.skip}
          />
          <PlayerButton {...toggle} size={24} style={styles.toggle} />
          <PlayerButton
            icon="Refreshright"
            label={t('player.forward')}
            onPress={player.onForward}
            style={styles.skip}
          />
        </View>
      )}
      <View style={[styles.bar, fullScreen && clearOfEdges]}>
        <SeekBar
          pos={pos}
          duration={duration}
          onMove={(target) => {
            // A move only changes the clock and calls `showOverlay`, as controls left alone go
            // away by themselves; the video stays where it is until the finger lifts.
            setAim(target);
            player.showOverlay();
          }}
          onSeek={(target) => {
            // From here the clock follows `pos` again. If the aim were kept, the clock would stand
            // still while the film goes on.
            setAim(null);
            player.seek(target);
          }}
        />
        <View style={styles.row}>
          <PlayerTools player={player} />
          <View style={styles.clock}>
            <PlayerButton {...toggle} size={16} />
            <AppText variant="Body_xsm" color="alwaysWhite">
              {msToHMS(duration, second)} / {msToHMS(duration, duration)}
            </AppText>
          </View>
        </View>
      </View>
    </Animated.View>
  );
}

/**
 * The centre and the shade both fill the whole layer, so the order in the markup decides what lies
 * on top: the shade comes first, under the buttons, and lets touches through.
 */
const createPlayerControlsStyles = ({ radius, size, spacing }: Theme) => {
  const circle = { borderRadius: radius.full, backgroundColor: 'rgba(64, 67, 71, 0.7)' };
  return StyleSheet.create({
    layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
    shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
    centre: {
      ...StyleSheet.absoluteFill,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sds_24,
    },
    skip: { ...circle, width: 42, height: 42 },
    toggle: { ...circle, width: size.sds_56, height: size.sds_56 },
    bar: { paddingHorizontal: spacing.sds_12 },
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: size.sds_32,
      paddingBottom: spacing.sds_4,
    },
    clock: { flexDirection: 'row', alignItems: 'center', gap: spacing.sds_8 },
  });
};
