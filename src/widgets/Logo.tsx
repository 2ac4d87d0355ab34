import Svg, { Path } from 'react-native-svg';

interface Props {
  width: number;
  height: number;
  /** Of the book. */
  color?: string;
}

/** The brand's mark: an open book and the light above it. */
export const Logo = ({ width, height, color = '#3064C0' }: Props) => (
  <Svg
    width={width}
    height={height}
    viewBox="0 0 24 24"
    // The sheet that draws it into a higher box lays that box over its own title.
    preserveAspectRatio="xMidYMax"
    aria-hidden
  >
    <Path
      fill="#F9A825"
      d="M12 2.4c2.1 2 3.2 3.8 3.2 5.5a3.2 3.2 0 0 1-6.4 0c0-1.7 1.1-3.5 3.2-5.5z"
    />
    <Path fill={color} d="M10.9 20.6c-2-1.9-4.6-3-7.9-3.1V11c3.3.1 5.9 1.2 7.9 3.1z" />
    <Path fill={color} d="M13.1 20.6c2-1.9 4.6-3 7.9-3.1V11c-3.3.1-5.9 1.2-7.9 3.1z" />
  </Svg>
);
