/** Where the cursor stood when a text field told what was typed. */
export interface FieldCursor {
  place: number;
  moveTo(place: number): void;
}
