import { useKeyboardHeight } from 'design-system/foundation';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The sheet's own frame, and what it leaves free above itself. */
const FRAME_HEIGHT = 90;
const LEAST_HEIGHT = 280;

/** How high the content of an editor's sheet can be, so that its last line stays above the keyboard. */
export function useEditorHeight(): number {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  const height = window.height - keyboard - insets.top - insets.bottom - FRAME_HEIGHT;
  return Math.max(LEAST_HEIGHT, height);
}
