import { useLayerTitle } from './LayerTitle';

/** A browser keeps the focus by itself: see `PageRoom`. */
export const usePageTitle = (_isThere: boolean) => useLayerTitle();
