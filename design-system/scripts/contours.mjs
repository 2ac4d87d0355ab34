/** A dot that is drawn as a tiny ring must not keep a pinhole. */
const SMALLEST_HOLE = 0.5;

/** The closed contours of a path: the corners of each in order, with the control points on the way to them. */
export const contoursOf = (d) =>
  d.split(/(?=M)/).map((contour) =>
    [...contour.matchAll(/[MLQC]([^MLQCZ]+)/g)].map(([, numbers]) => {
      const points = [...numbers.matchAll(/(\S+)[ ,]+(\S+)/g)].map(([, x, y]) => [+x, +y]);
      return { via: points.slice(0, -1), to: points.at(-1) };
    }),
  );

export const write = (contour, place) =>
  `${contour
    .map(({ via, to }, i) => (i ? 'LQC'[via.length] : 'M') + [...via, to].map(place).join(' '))
    .join('')}Z`;

/** Fonts fill by the direction of winding: each contour must run against the one that it lies in. */
export function windByNesting(contours) {
  const polygons = contours.map((contour) => contour.flatMap(({ via, to }) => [...via, to]));
  return contours.flatMap((contour, i) => {
    const around = polygons.filter(
      (polygon) => polygon !== polygons[i] && contains(polygon, contour[0].to),
    );
    const isHole = around.length % 2 === 1;
    const area = signedArea(polygons[i]);
    if (isHole && Math.abs(area) < SMALLEST_HOLE) return [];
    return [area > 0 === isHole ? reversed(contour) : contour];
  });
}

const reversed = (contour) =>
  contour.toReversed().map(({ to }, i, { length }) => ({
    via: i ? contour[length - i].via.toReversed() : [],
    to,
  }));

const edgesOf = (polygon) => polygon.map((point, i) => [point, polygon[(i + 1) % polygon.length]]);

const signedArea = (polygon) =>
  edgesOf(polygon).reduce((sum, [[x1, y1], [x2, y2]]) => sum + (x1 * y2 - x2 * y1) / 2, 0);

function contains(polygon, [x, y]) {
  const crossings = edgesOf(polygon).filter(
    ([[x1, y1], [x2, y2]]) => y1 > y !== y2 > y && x < x1 + ((x2 - x1) * (y - y1)) / (y2 - y1),
  );
  return crossings.length % 2 === 1;
}
