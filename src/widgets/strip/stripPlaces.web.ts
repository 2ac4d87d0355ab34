/**
 * Places each item by its distance from the right edge, with nothing turned.
 */
export const stripPlaces = {
  box: undefined,
  itemAt: (offset: number) => ({ right: offset, top: 0 }),
};
