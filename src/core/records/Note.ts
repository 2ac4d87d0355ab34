/** A learner's note on a lesson. */
export interface Note {
  /** The larger id is the newer note. */
  id: number;
  /** HTML. */
  note?: string;
  /** The player's position, "hh:mm:ss". */
  time?: string;
  product_id?: number;
  /** -1 when it belongs to no lesson. */
  lesson_id?: number;
}
