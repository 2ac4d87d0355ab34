import { readFile } from 'node:fs/promises';

const FONT = 'design-system/fonts/iran_yekan_x_demibold.ttf';
const LEFT_TO_RIGHT = /([\w+#&/۰-۹]+(?: +[\w+#&/۰-۹]+)*)/;

interface Writing {
  width: number;
  /** SVG, with the left end of the line's base at 0, 0. */
  shape: string;
}

/** Writes a line of text in a given size. */
export type Pen = (text: string, size: number) => Writing;

/** A picture can't use the app's fonts, so its words are drawn as outlines. */
async function createPen(): Promise<Pen> {
  const { Blob, Buffer, Direction, Face, Font, shape } = await import('harfbuzzjs');
  const face = new Face(new Blob(new Uint8Array(await readFile(FONT)).buffer));
  const font = new Font(face);

  function writeRun(text: string): Writing {
    const buffer = new Buffer();
    buffer.addText(text);
    buffer.guessSegmentProperties();
    // Persian numbers run from left to right, though their script doesn't.
    if (LEFT_TO_RIGHT.test(text)) buffer.setDirection(Direction.LTR);
    shape(font, buffer);
    let width = 0;
    const glyphs = buffer.getGlyphInfosAndPositions().map((glyph) => {
      const { codepoint, xAdvance = 0, xOffset = 0, yOffset = 0 } = glyph;
      const place = `translate(${width + xOffset} ${yOffset})`;
      width += xAdvance;
      return `<path transform="${place}" d="${font.glyphToPath(codepoint)}"/>`;
    });
    return { width, shape: glyphs.join('') };
  }

  return (text, size) => {
    const scale = size / face.upem;
    let width = 0;
    // From left to right the last words come first.
    const runs = text
      .split(LEFT_TO_RIGHT)
      .reverse()
      .map((part) => {
        const run = writeRun(part);
        const placed = `<g transform="translate(${width} 0)">${run.shape}</g>`;
        width += run.width;
        return placed;
      });
    return {
      width: width * scale,
      shape: `<g transform="scale(${scale} ${-scale})">${runs.join('')}</g>`,
    };
  };
}

let pen: Promise<Pen> | undefined;

export function takePen(): Promise<Pen> {
  pen ??= createPen();
  return pen;
}
