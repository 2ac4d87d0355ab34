/** What the app's older kit is built on as well. Screens use the kit's own entry, `index.ts`. */
export { SheetModal } from './bottom-sheet/SheetModal';
export { retryPictures } from './image/pictureRetries';
export { useFailedPicture } from './image/useFailedPicture';
export { codeTyping, toLatinDigits } from './input/codeTyping';
export { SheetTextField } from './input/SheetTextField';
export { useFocus } from './input/useFocus';
export { ContentBoundary } from './layer/ContentBoundary';
export { ModalLayer } from './layer/ModalLayer';
export { takeOverBackButton } from './layer/takeOverBackButton';
export { useIsPageInView } from './layer/useIsPageInView';
export { useKeyboardHeight } from './layer/useKeyboardHeight';
export { PageSelector, type PageSelectorProps } from './pagination/PageSelector';
export { liftSnacks } from './snack/snackLift';
export { useSnackPlace } from './snack/useSnackPlace';
export { inReadingOrder } from './text/inReadingOrder';
export { LATIN_SIGNS, withSignsInPlace } from './text/withSignsInPlace';
export { stylesOf } from './theme/stylesOf';
export { ENFontNames, FAFontNames } from './theme/typography';
