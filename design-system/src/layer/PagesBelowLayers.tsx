import { type PropsWithChildren, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { openLayers } from './openLayers';
import { useKeptFocus } from './useKeptFocus';

/**
 * Keeps keys and screen readers from the pages while a sheet or a modal lies over them. It is always a view
 * of its own: one that came and went would move all pages, their films among them.
 */
export function PagesBelowLayers({ children }: PropsWithChildren) {
  const isCovered = useSyncExternalStore(openLayers.watch, () => openLayers.get().length > 0);
  return (
    <View {...useKeptFocus(!isCovered)} collapsable={false} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
