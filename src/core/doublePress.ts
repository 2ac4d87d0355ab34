/** Milliseconds in which a hasty finger presses once more than it means to. */
export const DOUBLE_PRESS = 500;
