import { openLayers } from 'design-system/foundation';
import { useSyncExternalStore } from 'react';
import { PressStop } from './PressStop';
import { useSettled } from './useSettled';

/**
 * Takes the second press of a hasty finger: it would close the sheet or modal that the first one opened, or
 * go through one that this closed.
 */
export function LayerGuard() {
  const layers = useSyncExternalStore(openLayers.watch, openLayers.get);
  return useSettled(layers) !== layers && <PressStop key={layers.join()} />;
}
