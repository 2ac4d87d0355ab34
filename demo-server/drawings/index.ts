/*
 * Serves the pictures over HTTP as SVG. A route works out what its address names and hands a
 * drawing, or nothing, to answer, which replies with the picture or with not found. Pictures are
 * drawn anew for each request, but a client may keep them for an hour.
 */
import { type Context, Hono } from 'hono';
import { banners } from '../data/banners';
import { instructors } from '../data/instructors';
import { findSketch } from '../data/sketches';
import { findById } from '../findById';
import { drawBanner } from './drawBanner';
import { drawCover } from './drawCover';
import { drawPortrait } from './drawPortrait';
import { icon } from './icon';

async function answer(context: Context, drawing: Promise<string> | string | undefined) {
  // A promise counts as true before it settles, so a missing record is told apart without waiting
  // for the drawing.
  if (!drawing) return context.notFound();
  return context.body(await drawing, 200, {
    'Content-Type': 'image/svg+xml',
    'Cache-Control': 'max-age=3600',
  });
}

/** The platform's pictures. Each is known by its name, with or without an ending. */
export const drawings = new Hono()
  .get('/covers/:name', (context) => {
    // parseInt stops at the first character that isn't a digit, so 1001.svg gives 1001.
    const sketch = findSketch(Number.parseInt(context.req.param('name'), 10));
    return answer(context, sketch && drawCover(sketch));
  })
  .get('/banners/:id', (context) => {
    const banner = findById(banners, context.req.param('id'));
    return answer(context, banner && drawBanner(banner));
  })
  .get('/signs/:name', (context) => {
    const [name = ''] = context.req.param('name').split('.');
    // At this place and size the icon keeps its own coordinates; the viewBox enlarges it to 96.
    const sign = icon(name, 12, 12, 24, '#186DB7');
    return answer(
      context,
      `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 24 24">${sign}</svg>`,
    );
  })
  .get('/portraits/:slug', (context) => {
    const instructor = instructors.find(({ slug }) => slug === context.req.param('slug'));
    return answer(context, instructor && drawPortrait(instructor));
  });
