import type { ScaledSize } from 'react-native';

const SHARP_AT = 3;
/** Android ends an app that draws a bitmap of more than 100 MB, at 4 bytes a pixel. */
const MOST_PIXELS = 25_000_000;

/** How many times the size of its view a zoomed picture is decoded at, on a screen that it may fill. */
export const getSharpness = ({ width, height, scale }: ScaledSize): number =>
  Math.min(SHARP_AT, Math.sqrt(MOST_PIXELS / (width * height)) / scale);
