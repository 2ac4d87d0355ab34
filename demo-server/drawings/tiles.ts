/*
 * Covers a picture's ground with star tiles in three faint shades, the same for the same seed.
 */
import { starPath as star } from '../../src/assets/starPath';

/** A wall of tiles, some of which catch the light. */
export function tiles(x: number, y: number, radius: number, seed: number): string {
  // Twelve columns by five rows; the tile at column 2, row 2 lies on the given point.
  const places = Array.from(
    { length: 60 },
    (_, index) => [index % 12, Math.floor(index / 12)] as const,
  );
  return [0.05, 0.1, 0.18]
    .map((light, shade) => {
      // A remainder of 3 fits no shade, so those places stay empty.
      const stars = places
        .filter(([column, row]) => (column * 5 + row * 3 + column * row + seed) % 4 === shade)
        .map(([column, row]) =>
          star(x + (column - 2) * 2 * radius, y + (row - 2) * 2 * radius, radius),
        );
      return `<path fill="#fff" fill-opacity="${light}" d="${stars.join('')}"/>`;
    })
    .join('');
}
