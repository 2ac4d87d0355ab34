import { createContext, use } from 'react';

/** Tells a component whether it stands in a bottom sheet. */
export const BottomSheetContext = createContext({ isInSheet: false });

export const useBottomSheetContext = () => use(BottomSheetContext);
