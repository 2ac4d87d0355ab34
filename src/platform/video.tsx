import { EventEmitter, useEventListener } from 'expo';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { createVideoPlayer, type VideoPlayer, type VideoPlayerEvents, VideoView } from 'expo-video';
import { type ReactNode, useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { AppState, StyleSheet } from 'react-native';
import { onHeadphonesOut } from './headphones';
import { PROGRESS_INTERVAL, steadyTime } from './playbackSteps';

export interface VideoSource {
  /** An address or the path of a file. */
  uri: string;
  /** Milliseconds. */
  startPosition: number;
}

export interface VideoInfo {
  /** Seconds. */
  duration: number;
  /** Zeros for a recording without pictures. */
  naturalSize: { width: number; height: number };
}

export interface VideoOptions {
  /** A new record loads anew. */
  source: VideoSource | null;
  isPlaying: boolean;
  isMuted: boolean;
  /** 1 is normal speed. */
  rate: number;
  onLoad(info: VideoInfo): void;
  /** Once a second while it plays, in steps of a second at most when the speed is normal. */
  onProgress(seconds: number): void;
  onBuffer(isBuffering: boolean): void;
  /** When it plays, or something else than `isPlaying` stopped it: a headset, a call or the system. */
  onPlayingChange(isPlaying: boolean): void;
  onEnd(): void;
  onError(): void;
}

export interface Video {
  /** The picture, which fills its parent. It may move to another parent while the video plays. */
  picture: ReactNode;
  seek(seconds: number): void;
  /** Seconds, exact at this moment. */
  getTime(): number;
}

export function useVideo({ source, isPlaying, isMuted, rate, ...events }: VideoOptions): Video {
  const player = usePlayerFromFirst(source);
  const emitter = player ?? nobody;
  const lastTime = useRef(0);
  const isLoaded = useRef(false);
  const id = useId();

  useEffect(() => {
    isLoaded.current = false;
    if (player) load(player, source);
  }, [player, source]);
  useEffect(() => {
    if (player) setSound(player, isMuted, rate);
  }, [player, isMuted, rate]);
  useEffect(() => {
    if (player) run(player, isPlaying);
  }, [player, isPlaying]);
  useEffect(() => () => keepScreenOn(id, false), [id]);

  /** A headset's "play" behind another app. */
  const isDue = useRef(false);
  const stop = useEffectEvent(() => events.onPlayingChange(false));
  const goOn = useEffectEvent(() => {
    if (isDue.current) events.onPlayingChange(true);
    isDue.current = false;
  });
  useEffect(() => {
    // The player itself stops only what plays: a video that still loads would start behind other apps.
    const states = AppState.addEventListener('change', (state) => {
      if (state === 'background') stop();
      if (state === 'active') goOn();
    });
    return () => states.remove();
  }, []);
  // A lesson is for its listener, not for the bus.
  useEffect(() => onHeadphonesOut(stop), []);

  useEventListener(emitter, 'sourceLoad', ({ duration, availableVideoTracks: [track] }) => {
    isLoaded.current = true;
    events.onLoad({
      // Far below zero while it isn't known.
      duration: Math.max(0, duration),
      naturalSize: track?.size ?? { width: 0, height: 0 },
    });
  });
  useEventListener(emitter, 'timeUpdate', ({ currentTime }) => {
    if (!player) return;
    // A headset that stops it while it waits for data is heard of once there is some.
    if (isPlaying && !player.playing && player.status === 'readyToPlay') stop();
    // The video before may still tell where it was.
    if (!player.playing || !isLoaded.current) return;
    lastTime.current = steadyTime(lastTime.current, currentTime);
    events.onProgress(lastTime.current);
  });
  useEventListener(emitter, 'statusChange', ({ status }) => {
    if (status === 'error') events.onError();
    else events.onBuffer(status === 'loading');
  });
  useEventListener(emitter, 'playingChange', () => {
    if (!player) return;
    if (player.playing && AppState.currentState === 'background') {
      isDue.current = true;
      player.pause();
      return;
    }
    keepScreenOn(id, player.playing);
    // Waiting for data and the end are no pauses.
    if (player.playing) events.onPlayingChange(true);
    else if (isPlaying && player.status === 'readyToPlay') events.onPlayingChange(false);
  });
  useEventListener(emitter, 'playToEnd', () => {
    // A player without a video reports an end, too, even while the first one is on its way.
    if (!isLoaded.current) return;
    // Else it would run again as soon as someone seeks.
    player?.pause();
    events.onEnd();
  });

  return {
    picture: player && (
      <VideoView player={player} nativeControls={false} style={StyleSheet.absoluteFill} />
    ),
    seek(seconds) {
      if (player) seek(player, seconds);
    },
    getTime: () => player?.currentTime ?? 0,
  };
}

const nobody = new EventEmitter<VideoPlayerEvents>();

/**
 * Android builds a player and its media session while everything else waits: a page that only offers a film
 * has none.
 */
function usePlayerFromFirst(source: VideoSource | null): VideoPlayer | undefined {
  const [player, setPlayer] = useState<VideoPlayer>();
  const [isWanted, setIsWanted] = useState(false);
  if (source && !isWanted) setIsWanted(true);
  useEffect(() => {
    if (!isWanted) return;
    const built = createVideoPlayer(null);
    prepare(built);
    setPlayer(built);
    return () => built.release();
  }, [isWanted]);
  return player;
}

function prepare(player: VideoPlayer) {
  // Its own hold on the screen misses a picture mounted while the video plays, as in full screen.
  player.keepScreenOnWhilePlaying = false;
  player.bufferOptions = { preferredForwardBufferDuration: 10 };
  player.preservesPitch = true;
}

function load(player: VideoPlayer, source: VideoSource | null) {
  player.replace(source && { uri: source.uri }, true);
  if (source) seek(player, source.startPosition / 1000);
}

function run(player: VideoPlayer, isPlaying: boolean) {
  if (isPlaying) player.play();
  else player.pause();
  // Its first report comes at once, and finds the player running.
  player.timeUpdateEventInterval = isPlaying ? PROGRESS_INTERVAL : 0;
}

function keepScreenOn(id: string, isOn: boolean) {
  (isOn ? activateKeepAwakeAsync(id) : deactivateKeepAwake(id)).catch(() => {});
}

function setSound(player: VideoPlayer, isMuted: boolean, rate: number) {
  player.muted = isMuted;
  player.playbackRate = rate;
}

function seek(player: VideoPlayer, seconds: number) {
  player.currentTime = seconds;
}
