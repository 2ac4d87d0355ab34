/*
 * Draws a book with a play sign on one page and lines of text on the other, in the paints from
 * `usePaints`.
 */
import { Circle, Path } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';
import { usePaints } from '#/widgets/pictures/usePaints';

/** An open book with a film on its pages. */
export function NoCoursePicture() {
  const { ground, body, solid, line, faintLine, sparks } = usePaints();
  // The book is symmetrical about its spine at x 110, with edges 52 away at 58 and 162. What is
  // moved on one page must keep clear of that line.
  return (
    <Drawing width={220} height={160}>
      <Circle {...ground} cx={110} cy={82} r={70} />
      <Path
        {...body}
        d="M110 60c-14-10-32-13-52-13v62c20 0 38 3 52 13 14-10 32-13 52-13V47c-20 0-38 3-52 13Z"
      />
      <Path {...line} d="M110 60v62" />
      <Path {...solid} d="m128 72 20 8-20 12z" />
      <Path {...faintLine} d="M72 68c8 0 16 2 24 5M72 84c8 0 16 2 24 5" />
      <Path {...sparks} d="M30 70h12M36 64v12M182 36h10M187 31v10M176 124h8M180 120v8" />
    </Drawing>
  );
}
