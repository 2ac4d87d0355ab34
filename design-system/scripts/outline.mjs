import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { Parser } from 'htmlparser2';
import loadPathKit from 'pathkit-wasm/bin/pathkit.js';
import { contoursOf, windByNesting, write } from './contours.mjs';

const wasm = createRequire(import.meta.url).resolve('pathkit-wasm/bin/pathkit.wasm');
const { FromSVGString, NewPath, PathOp, StrokeCap, StrokeJoin } = await loadPathKit({
  wasmBinary: readFileSync(wasm),
});

const GRID = 24;

/** Strokes are traced with a fixed tolerance, too coarse at the size of the grid itself. */
const ENLARGED = 8;

/** Drawings set a dot as a line without length; a small ring makes it a little wider than the lines. */
const DOT = 'm-.25 0a.25.25 0 1 0 .5 0a.25.25 0 1 0-.5 0m.25 0';

/**
 * Turns an SVG of stroked and filled paths on the 24-unit grid into the one outline that a font can
 * hold, `emSize` units high with y upwards. What the drawing paints white is cut out of what lies
 * beneath it.
 */
export function outline(svg, emSize) {
  const glyph = NewPath();
  const paint = (colour, shape) => {
    if (colour !== 'none') glyph.op(shape, colour === '#fff' ? PathOp.DIFFERENCE : PathOp.UNION);
  };
  for (const { d, fill, stroke, width, join } of pathsOf(svg)) {
    const path = scaled(FromSVGString(d), ENLARGED);
    paint(fill, path);
    paint(stroke, path.stroke({ width: width * ENLARGED, cap: StrokeCap.ROUND, join }));
  }

  const contours = windByNesting(contoursOf(scaled(glyph, 1 / ENLARGED).toSVGString()));
  const inFontUnits = ([x, y]) => [x, GRID - y].map((length) => (length * emSize) / GRID);
  return contours.map((contour) => write(contour, inFontUnits)).join('');
}

const scaled = (path, factor) => path.transform(factor, 0, 0, 0, factor, 0, 0, 0, 1);

function pathsOf(svg) {
  const paths = [];
  const inherited = [{}];
  const parser = new Parser(
    {
      onopentag(name, attributes) {
        const style = { ...inherited.at(-1), ...attributes };
        inherited.push(style);
        if (name !== 'path') return;
        paths.push({
          d: style.d.replaceAll(/[hv]-?\.01(?!\d)/g, DOT),
          fill: style.fill ?? 'currentColor',
          stroke: style.stroke ?? 'none',
          width: Number(style['stroke-width'] ?? 1),
          join: style['stroke-linejoin'] === 'miter' ? StrokeJoin.MITER : StrokeJoin.ROUND,
        });
      },
      onclosetag: () => inherited.pop(),
    },
    { xmlMode: true },
  );
  parser.end(svg);
  return paths;
}
