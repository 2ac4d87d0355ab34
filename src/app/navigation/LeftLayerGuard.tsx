import { openLayers } from 'design-system/foundation';
import { useSyncExternalStore } from 'react';
import { PressStop } from './PressStop';
import { useSettled } from './useSettled';

/** Takes the second press of a hasty finger, which would go through the sheet or modal that the first one closed. */
export function LeftLayerGuard() {
  const layers = useSyncExternalStore(openLayers.watch, openLayers.get);
  const isOneLeft = useSettled(layers).some((layer) => !layers.includes(layer));
  return isOneLeft && <PressStop key={layers.length} />;
}
