import { createContext, use } from 'react';
import type { useExploreScreen } from './useExploreScreen';

type ExploreScreenValue = ReturnType<typeof useExploreScreen>;

/** The search of the screen around. What a modal shows stands outside it, and is handed it anew. */
export const ExploreScreenContext = createContext<ExploreScreenValue | null>(null);

export function useExplore(): ExploreScreenValue {
  const explore = use(ExploreScreenContext);
  if (!explore) throw new Error('This belongs to the search screen');
  return explore;
}
