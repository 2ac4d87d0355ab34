import type { CourseSketch } from '../data/CourseSketch';
import { drawPoster } from './drawPoster';
import { paletteOf } from './palettes';
import { takePen } from './pen';
import { writeColumn } from './writeColumn';

export async function drawCover({ id, categories, shortTitle, icon }: CourseSketch) {
  // Cards lay a bookmark on the top right corner, and some cut 85 off each side.
  const column = { x: 546, y: 264, width: 270, size: 44 };
  return drawPoster({
    id,
    width: 640,
    height: 360,
    palette: paletteOf(id, categories),
    sign: icon,
    words: writeColumn(await takePen(), shortTitle, column),
  });
}
