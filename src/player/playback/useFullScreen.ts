import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { fillScreen } from '#/platform/screen';
import { PlayerContext } from '../PlayerContext';

/** In full screen the app turns with the phone and has it to itself; elsewhere it stands upright. */
export function useFullScreen() {
  const { fullScreen, setFullScreen } = use(PlayerContext);
  const navigation = use(NavigationContext);
  const leave = useEffectEvent(() => setFullScreen(false));

  useEffect(() => {
    if (!fullScreen) return;
    fillScreen(true);
    // It would cover the screen that opens next, as from a link.
    const forgetScreen = navigation?.addListener('blur', () => leave());
    return () => {
      forgetScreen?.();
      fillScreen(false);
      // A player that goes takes its full screen along.
      leave();
    };
  }, [fullScreen, navigation]);

  return { fullScreen, setFullScreen };
}
