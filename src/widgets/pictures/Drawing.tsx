import type { PropsWithChildren } from 'react';
import Svg from 'react-native-svg';

interface DrawingProps extends PropsWithChildren {
  width: number;
  height: number;
  /** The field that its shapes are placed on; its own size where that is missing. */
  viewBox?: string;
}

/** A picture of plain shapes, whose lines have round ends and corners. Readers pass over it. */
export const Drawing = ({ width, height, viewBox, children }: DrawingProps) => (
  <Svg
    width={width}
    height={height}
    viewBox={viewBox ?? `0 0 ${width} ${height}`}
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    aria-hidden
  >
    {children}
  </Svg>
);
