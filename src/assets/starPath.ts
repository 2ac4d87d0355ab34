/** The eight-pointed star of Persian tiles: a square and the same square turned. */
export function starPath(x: number, y: number, radius: number): string {
  const half = Math.round(radius * Math.SQRT1_2 * 10) / 10;
  return (
    `M${x} ${y - radius}l${radius} ${radius} ${-radius} ${radius} ${-radius} ${-radius}z` +
    `M${x - half} ${y - half}h${2 * half}v${2 * half}h${-2 * half}z`
  );
}
