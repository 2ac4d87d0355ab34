/** The filled share of a star: all of it or nothing. */
export const wholeFill = (value: number, star: number) => (value >= star ? 1 : 0);

/** The same, with half a star from half a point on. */
export const halfFill = (value: number, star: number) =>
  (wholeFill(value, star) + wholeFill(value, star - 0.5)) / 2;
