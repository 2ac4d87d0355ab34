import { useId } from 'react';
import Svg, { Circle, Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';
import { lineDrawings } from '#/assets/lineDrawings';
import { starPath } from '#/assets/starPath';
import type { CategoryTile } from '#/catalogue/categories/categories';

export const CATEGORY_CIRCLE_SIZE = 64;

const MIDDLE = CATEGORY_CIRCLE_SIZE / 2;
const STAR = starPath(MIDDLE, MIDDLE, 25);

/** A sign on a star, as on the covers. */
export function CategoryPicture({ category }: { category: CategoryTile }) {
  // Home can stand in the stack twice: a browser would look for a shared name in the hidden one.
  const starFill = useId();
  const { drawing, colors } = category;
  const [bright, deep] = colors;
  return (
    <Svg width={CATEGORY_CIRCLE_SIZE} height={CATEGORY_CIRCLE_SIZE} fill="none" aria-hidden>
      <Defs>
        <LinearGradient id={starFill} x1={0} y1={0} x2={1} y2={1}>
          <Stop stopColor={bright} />
          <Stop offset={1} stopColor={deep} />
        </LinearGradient>
      </Defs>
      <Circle cx={MIDDLE} cy={MIDDLE} r={MIDDLE} fill={bright} fillOpacity={0.12} />
      <Path d={STAR} fill={`url(#${starFill})`} />
      <G transform={`translate(${MIDDLE - 12} ${MIDDLE - 12})`}>
        <Path
          d={lineDrawings[drawing]}
          stroke="#FFFFFF"
          strokeWidth={1.8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  );
}
