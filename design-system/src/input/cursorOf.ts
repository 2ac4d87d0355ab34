import type { TextInput, TextInputChangeEvent, TextInputChangeEventData } from 'react-native';

/** Where the cursor stood when a text field told what was typed. */
export interface FieldCursor {
  place: number;
  moveTo(place: number): void;
}

/** Android tells it with each change; the types don't know. */
interface Change extends TextInputChangeEventData {
  selection?: { end: number };
}

export function cursorOf({
  nativeEvent,
  currentTarget,
}: TextInputChangeEvent): FieldCursor | undefined {
  const { selection }: Change = nativeEvent;
  const field = currentTarget as unknown as TextInput;
  return selection && { place: selection.end, moveTo: (place) => field.setSelection(place, place) };
}
