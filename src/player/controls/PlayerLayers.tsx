/*
 * Stacks the player's layers in drawing order: picture, subtitle, tap catcher, cover, spinner and
 * tap animation, then the controls and any menu. It keeps no state of its own: what is shown is
 * worked out from the player, whose handlers also take the presses. The offer of a next step takes
 * the place of the controls, and a menu lies over whichever is there.
 */
import { Pressable, StyleSheet } from 'react-native';
import { t } from '#/texts/t';
import { PageSpinner } from '#/widgets/PageSpinner';
import type { PlayerState } from '../playback/usePlayer';
import { PlayerControls } from './PlayerControls';
import { PlayerCover } from './PlayerCover';
import { PlayerMenu } from './PlayerMenu';
import { PlayerNextStep } from './PlayerNextStep';
import { PlayerSubtitle } from './PlayerSubtitle';
import { TapAnimation } from './TapAnimation';

export interface PlayerLook {
  /** Address of the picture shown before the first play. */
  coverImage?: string;
  /** A recording without pictures: the cover stays. */
  audioMode?: boolean;
  /** With a title, the end of the video offers the next step. */
  nextStepTitle?: string;
}

interface PlayerLayersProps extends PlayerLook {
  player: PlayerState;
}

/** The picture and all that lies over it, the same in the page and in full screen. */
export function PlayerLayers({ player, coverImage, audioMode, nextStepTitle }: PlayerLayersProps) {
  const { state, fullScreen, displayOverlay, timeRemain, trouble, direction } = player;
  // The countdown can stand at 0 and still be an offer, so it is compared with null. TypeScript
  // also narrows timeRemain to a number through this constant, which PlayerNextStep needs.
  const isNextStepOffered = timeRemain !== null && (player.connected || fullScreen);
  // Before the first play the cover is shown instead, and trouble brings up the controls.
  const isWaiting = player.buffering && state !== 'idle' && !trouble;
  const hasControls = displayOverlay || state === 'end' || trouble !== null;

  // Later siblings lie over earlier ones, so the order matters. In audio mode the cover stays
  // during play but gets no onPlay, which lets touches through to the tap catcher below it. The
  // first tap is not counted as a skip: a tapsCount of 3 is passed on as 2 and reads as 20
  // seconds.
  return (
    <>
      {player.picture}
      <PlayerSubtitle
        currentSubtitle={player.currentSubtitle}
        fullScreen={fullScreen}
        displayOverlay={displayOverlay}
      />
      {player.hasVideo && !displayOverlay && (
        <Pressable
          role="button"
          aria-label={t('player.showControls')}
          testID="tapCatcher"
          onPress={player.tapHandler}
          style={StyleSheet.absoluteFill}
        />
      )}
      {!fullScreen && (
        <>
          {(audioMode || state === 'idle') && (
            <PlayerCover
              coverImage={coverImage}
              onPlay={player.hasVideo && state === 'idle' ? player.onPlay : undefined}
            />
          )}
          {isWaiting && <PageSpinner style={styles.waiting} />}
          {direction && <TapAnimation direction={direction} tapsCount={player.tapsCount - 1} />}
        </>
      )}
      {isNextStepOffered ? (
        <PlayerNextStep
          timeRemain={timeRemain}
          fullScreen={fullScreen}
          nextStepTitle={nextStepTitle}
          onConfirm={player.confirmNextStep}
          cancelNextStep={player.cancelNextStep}
        />
      ) : (
        hasControls && <PlayerControls player={player} />
      )}
      {player.menu && <PlayerMenu name={player.menu} player={player} />}
    </>
  );
}

/**
 * The spinner fills the player, so without this it would keep presses from the tap catcher.
 */
const styles = StyleSheet.create({
  waiting: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
