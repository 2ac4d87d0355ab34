const madeStyles = new WeakMap<object, WeakMap<object, unknown>>();

/** The styles that a factory makes of a theme: made once, however many draw with them. */
export function stylesOf<Theme extends object, Styles>(
  createStyles: (theme: Theme) => Styles,
  theme: Theme,
): Styles {
  const ofTheme = madeStyles.get(theme) ?? new WeakMap<object, unknown>();
  madeStyles.set(theme, ofTheme);
  if (!ofTheme.has(createStyles)) ofTheme.set(createStyles, createStyles(theme));
  return ofTheme.get(createStyles) as Styles;
}
