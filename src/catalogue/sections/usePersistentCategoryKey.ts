import { createRunMemory } from '#/core/createRunMemory';
import { ALL_KEY } from './segment';

const chosenKeys = createRunMemory<string>();

/** The tab chosen under a name, on whichever screen it was; every start of the app begins with all. */
export function usePersistentCategoryKey(persistKey: string) {
  const key = chosenKeys.useValue(persistKey) ?? ALL_KEY;
  const setKey = (chosen: string) => chosenKeys.set(persistKey, chosen);
  return [key, setKey] as const;
}
