import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

const LONGEST_TRANSITION_MS = 500;

/**
 * Whether the page around stands still. While it fades, a web view that the graphics chip draws can end
 * the app.
 */
export function useIsPageAtRest(): boolean {
  const navigation = use(NavigationContext);
  const [isAtRest, setIsAtRest] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const awaitRest = () => {
      clearTimeout(timer);
      timer = setTimeout(setIsAtRest, LONGEST_TRANSITION_MS, true);
    };
    const stir = () => {
      clearTimeout(timer);
      setIsAtRest(false);
    };
    awaitRest();
    const stopFocus = navigation?.addListener('focus', awaitRest);
    const stopBlur = navigation?.addListener('blur', stir);
    return () => {
      clearTimeout(timer);
      stopFocus?.();
      stopBlur?.();
    };
  }, [navigation]);

  return isAtRest;
}
