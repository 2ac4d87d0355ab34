const SIZE_ATTRIBUTES = /\s(width|height|preserveAspectRatio)\s*=\s*("[^"]*"|'[^']*')/gi;

/** An SVG document that fills the box it is drawn in. */
export const prepareProductSvgXml = (xml: string, aspect = 'xMidYMid slice') =>
  xml.replace(
    /<svg\b([^>]*)/i,
    (_, attributes: string) =>
      `<svg preserveAspectRatio="${aspect}"${attributes.replace(SIZE_ATTRIBUTES, '')}`,
  );
