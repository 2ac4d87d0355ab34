/** A browser doesn't tell; it tells where the focus is instead. */
export const useIsListening = () => false;
