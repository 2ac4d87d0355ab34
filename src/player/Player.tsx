import { type Ref, useImperativeHandle } from 'react';
import { StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '#/texts/t';
import { SorvModal } from '#/widgets/SorvModal';
import { PlayerLayers, type PlayerLook } from './controls/PlayerLayers';
import type { PlayerHandle } from './PlayerContext';
import { type PlayerEvents, usePlayer } from './playback/usePlayer';

interface PlayerProps extends PlayerLook, PlayerEvents {
  ref?: Ref<PlayerHandle>;
  style?: StyleProp<ViewStyle>;
}

/** The app's one video and audio player. What it plays comes from the `PlayerContext` around it. */
export function Player({ ref, style, ...props }: PlayerProps) {
  const player = usePlayer(props, Boolean(props.nextStepTitle));
  const { fullScreen, aspectRatio } = player;
  const layers = <PlayerLayers player={player} {...props} />;
  useImperativeHandle(ref, () => player.handle);

  return (
    <>
      <View style={[styles.frame, { aspectRatio }, style]}>{!fullScreen && layers}</View>
      <SorvModal
        transparent
        statusBarTranslucent
        visible={fullScreen}
        label={t('player.fullScreen')}
        onRequestClose={player.toggleFullScreen}
      >
        <StatusBar hidden />
        <View style={styles.screen}>{layers}</View>
      </SorvModal>
    </>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    // What follows covers the lower edge: between two pixels of the screen the film shines through it.
    marginBottom: -1,
    overflow: 'hidden',
    backgroundColor: 'black',
  },
  screen: { flex: 1, backgroundColor: 'black' },
});
