const COMFORTABLE = 40;

/** How far beyond its edges a control of this height still takes touches. */
export const touchSlop = (height: number) => Math.max(0, (COMFORTABLE - height) / 2);
