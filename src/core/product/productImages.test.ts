import { getLandingImageUrl } from './getLandingImageUrl';
import { getProductPngImage } from './getProductPngImage';
import { encodeImageUrl } from './imageUrl';
import { prepareProductSvgXml } from './prepareProductSvgXml';

test.each([
  ['https://a.ir/my cover.png', 'https://a.ir/my%20cover.png'],
  ['https://a.ir/کاور.png?v=2', 'https://a.ir/%DA%A9%D8%A7%D9%88%D8%B1.png?v=2'],
  ['https://a.ir/100%.png', 'https://a.ir/100%25.png'],
  ['file:///data/my cover.png', 'file:///data/my%20cover.png'],
])('%s is encoded exactly once', (address, expected) => {
  expect(encodeImageUrl(address)).toBe(expected);
  expect(encodeImageUrl(expected)).toBe(expected);
});

const duplicate = 'https://a.ir/cover (2).png';
const svg_image = 'https://a.ir/cover.svg';

test.each([
  ['no picture', { png_image: ' ' }, undefined],
  ['a raster twin', { png_featured_image: 'https://a.ir/a.png', svg_image }, 'https://a.ir/a.png'],
  ['a duplicate upload', { png_featured_image: duplicate, svg_image }, svg_image],
  ['only a duplicate', { png_featured_image: duplicate }, 'https://a.ir/cover%20(2).png'],
])('the cover of a product with %s', (_, product, expected) => {
  expect(getProductPngImage(product)).toBe(expected);
});

test.each([
  [{ png_image: 'https://a.ir/a.SVG' }, 'https://a.ir/a.png'],
  [{ png_image: 'https://a.ir/a.svg?v=1' }, undefined],
  [{ png_image: 'https://a.ir/a.svg?v=1', svg_image: 'https://a.ir/b.svg' }, 'https://a.ir/b.png'],
])('a landing with %p has a raster picture', (record, expected) => {
  expect(getLandingImageUrl(record)).toBe(expected);
});

test('an SVG cover fills its box while its shapes keep their size', () => {
  const xml = `<?xml version="1.0"?><svg width="600" height='400' viewBox="0 0 6 4"><rect width="6" height="4"/></svg>`;
  expect(prepareProductSvgXml(xml)).toBe(
    '<?xml version="1.0"?><svg preserveAspectRatio="xMidYMid slice" viewBox="0 0 6 4"><rect width="6" height="4"/></svg>',
  );
});
