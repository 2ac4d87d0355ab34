/** Where the app is, as the address and the history of a browser's page follow it. */
export interface PagePlace<Place> {
  /** How many presses of the back button lead out of the app from here. */
  countSteps: () => number;
  goBack: () => void;
  getAddress: () => string;
  read: () => Place;
  /** The forward button leads to where one was. */
  restore: (place: Place) => void;
}

/** A phone has no page. */
export const readPageAddress = (): string | undefined => undefined;

/** Returns what has to be called whenever the place has changed. */
export const followInHistory =
  <Place>(_place: PagePlace<Place>): (() => void) =>
  () => {};
