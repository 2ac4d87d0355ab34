import { openLayers } from 'design-system/foundation';
import { useState, useSyncExternalStore } from 'react';
import { PressStop } from './PressStop';
import { useSettled } from './useSettled';

/** Takes the second press of a hasty finger, which would go through the sheet or modal that the first one closed. */
export function LeftLayerGuard() {
  const layers = useSyncExternalStore(openLayers.watch, openLayers.get);
  const [known, setKnown] = useState({ layers, leftCount: 0 });
  if (layers !== known.layers) {
    const isOneLeft = known.layers.some((layer) => !layers.includes(layer));
    setKnown({ layers, leftCount: known.leftCount + Number(isOneLeft) });
  }
  return useSettled(known.leftCount) !== known.leftCount && <PressStop key={known.leftCount} />;
}
