import { useState } from 'react';
import { type PlayerConfig, storage } from '#/core/storage';

/** The learner's speed and quality, kept for every player that opens later. */
export function usePlayerConfig() {
  const [config, setConfig] = useState(storage.getPlayerConfig);
  const changeConfig = (change: Partial<PlayerConfig>) => {
    const changed = { ...config, ...change };
    storage.storePlayerConfig(changed);
    setConfig(changed);
  };
  return { ...config, changeConfig };
}
