import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** Whether the page that draws this is in view; what stands on no page always is. */
export function useIsPageInView(): boolean {
  const page = use(NavigationContext);

  const subscribe = (onChange: () => void) => {
    const releases = [page?.addListener('focus', onChange), page?.addListener('blur', onChange)];
    return () => {
      for (const release of releases) release?.();
    };
  };
  return useSyncExternalStore(subscribe, () => page?.isFocused() ?? true);
}
