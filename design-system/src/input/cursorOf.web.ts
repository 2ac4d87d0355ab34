import type { TextInputChangeEvent } from 'react-native';
import type { FieldCursor } from './cursorOf';

export function cursorOf({ target }: TextInputChangeEvent): FieldCursor | undefined {
  const field = target as unknown as HTMLInputElement;
  const { selectionEnd } = field;
  // A field for e-mail addresses has a cursor, but tells nobody of it.
  if (selectionEnd === null) return undefined;
  return { place: selectionEnd, moveTo: (place) => field.setSelectionRange(place, place) };
}
