/**
 * Finds looks and colours in an inline style by patterns alone.
 */
const LOOKS = {
  b: /font-weight:\s*(bold|[6-9]00)/,
  i: /font-style:\s*italic/,
  u: /text-decoration[^;]*underline/,
  s: /text-decoration[^;]*line-through/,
};

/** The elements that look as a `style` asks for. */
export const tagsOfCss = (css: string): string[] =>
  Object.entries(LOOKS).flatMap(([tag, look]) => (look.test(css) ? [tag] : []));

/**
 * The value must reach a semicolon or the end: `red;` is taken, `url(a.png)` is not.
 */
const VALUE = String.raw`:\s*(#[\da-f]{3,8}|rgba?\([\d\s.,%]+\)|(?!inherit|initial|unset)[a-z]+)\s*(;|$)`;
const COLORS = {
  color: new RegExp(`(?:^|[;\\s])color${VALUE}`, 'i'),
  backgroundColor: new RegExp(`background(?:-color)?${VALUE}`, 'i'),
};

export type CssColors = { [Name in keyof typeof COLORS]?: string };

export const colorsOfCss = (css: string): CssColors =>
  Object.fromEntries(
    Object.entries(COLORS).flatMap(([name, declaration]) => {
      // A colour without a match is left out rather than set to `undefined`, so spreading the
      // result over outer colours keeps them.
      const [, value] = declaration.exec(css) ?? [];
      return value ? [[name, value]] : [];
    }),
  );
