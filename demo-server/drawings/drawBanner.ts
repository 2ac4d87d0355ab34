/*
 * Draws a banner as a poster, with its title and text written by one pen.
 */
import type { BannerSketch } from '../data/banners';
import { drawPoster } from './drawPoster';
import { takePen } from './pen';
import { writeColumn } from './writeColumn';

export async function drawBanner({ id, palette, icon, title, text }: BannerSketch) {
  const pen = await takePen();
  // Both columns end here, 95 short of the picture's right side.
  const x = 985;
  return drawPoster({
    id,
    width: 1080,
    height: 585,
    palette,
    sign: icon,
    words:
      writeColumn(pen, title, { x, y: 240, width: 440, size: 78 }) +
      writeColumn(pen, text, { x, y: 395, width: 480, size: 40 }),
  });
}
