/*
 * Assigns palette colours to roles such as backgrounds, texts, icons and borders, once for light
 * and once for dark. Roles that exist for every hue are generated from a ramp and three steps; the
 * others are picked one by one as a pair of light and dark. Where a generated role does not suit,
 * a later entry of the same name in the object replaces it, so the order of spreads and entries
 * matters.
 */
import { HUES, type Hue, onHue } from './hues';
import { palette } from './palette';

type Mode = 'light' | 'dark';

/**
 * The ramp in the palette that each hue draws from; `danger` at step 500 reads `red_500`.
 * `satisfies` makes a hue without a ramp a type error.
 */
const RAMPS = {
  brand: 'brand',
  accent: 'accent',
  danger: 'red',
  success: 'green',
  warning: 'yellow',
  info: 'blue',
} as const satisfies Record<Hue, string>;

/**
 * Each of the six ramps needs every one of these steps, because the palette key is put together
 * from any ramp and any step.
 */
type Step = 50 | 100 | 200 | 300 | 400 | 500 | 600 | 700 | 800 | 900 | 1000;
type Steps = { rest: Step; hover: Step; select: Step };

/**
 * Hover and select move away from the ground: in light mode to higher steps, in dark mode to lower
 * ones. Strong colours rest at 500 in both.
 */
const STEPS: Record<Mode, { strong: Steps; faint: Steps }> = {
  light: {
    strong: { rest: 500, hover: 600, select: 700 },
    faint: { rest: 50, hover: 100, select: 200 },
  },
  dark: {
    strong: { rest: 500, hover: 400, select: 300 },
    faint: { rest: 1000, hover: 900, select: 800 },
  },
};

/** For every hue a role in its three states: `brand`, `brandHover`, `brandSelect`, `accent` … */
function hueRoles<Role extends string>(roleOf: (hue: Hue) => Role, steps: Steps) {
  // With the strong steps of light mode, `brand` yields `brand` from `brand_500`, `brandHover`
  // from `brand_600` and `brandSelect` from `brand_700`.
  const roles = HUES.flatMap((hue) => [
    [roleOf(hue), palette[`${RAMPS[hue]}_${steps.rest}`]],
    [`${roleOf(hue)}Hover`, palette[`${RAMPS[hue]}_${steps.hover}`]],
    [`${roleOf(hue)}Select`, palette[`${RAMPS[hue]}_${steps.select}`]],
  ]);
  // `Object.fromEntries` forgets the names of the keys; the cast brings them back, so it must
  // match the suffixes above.
  return Object.fromEntries(roles) as Record<Role | `${Role}Hover` | `${Role}Select`, string>;
}

/** The colours of a mode by family and role. Both modes are built here, so neither lacks a role. */
function createColorRoles(mode: Mode) {
  const { strong, faint } = STEPS[mode];
  // With one argument the colour is the same in both modes, as for the `always…` roles.
  const pick = (light: keyof typeof palette, dark: keyof typeof palette = light) =>
    palette[mode === 'light' ? light : dark];
  const hues = hueRoles((hue) => hue, strong);
  /** What stands on a ground: the same for texts and icons, but for a few. */
  const content = {
    primary: pick('grey_1000', 'white'),
    secondary: pick('grey_700', 'grey_400'),
    tertiary: pick('grey_500', 'grey_600'),
    disable: pick('grey_300', 'grey_700'),
    onInverse: pick('white', 'grey_1000'),
    alwaysGrey: palette.grey_500,
    alwaysWhite: palette.white,
    ...hues,
    onBrand: palette.white,
    onAccent: palette.white,
    onDanger: palette.white,
    onSuccess: palette.white,
    onWarning: palette.grey_1000,
    onInfo: palette.white,
    ...hueRoles((hue) => `${onHue[hue]}Light` as const, strong),
  };

  // Entries after a spread override it. `text.onDangerLight` is `red_600` in light mode, while
  // `icon.onDangerLight` keeps the generated `red_500`; `bg.warningLightSelect` is `yellow_300`
  // instead of the `yellow_200` that the faint steps would give.
  return {
    bg: {
      primary: pick('white', 'grey_1000'),
      secondary: pick('grey_10', 'grey_900'),
      secondaryHover: pick('grey_100', 'grey_800'),
      secondarySelect: pick('grey_200', 'grey_700'),
      tertiary: pick('grey_100', 'grey_800'),
      tertiaryHover: pick('grey_200', 'grey_700'),
      tertiarySelect: pick('grey_300', 'grey_600'),
      disable: pick('brand_300', 'brand_700'),
      inversePrimary: pick('grey_1000', 'white'),
      inverseSecondary: pick('grey_900', 'grey_10'),
      inverseTertiary: pick('grey_800', 'grey_50'),
      overlayBlack: pick('grey_1000_60'),
      overlayWhite: pick('white_90'),
      alwaysBlack: pick('grey_1000'),
      alwaysGrey: pick('grey_500'),
      alwaysWhite: pick('white'),
      ...hues,
      ...hueRoles((hue) => `${hue}Light` as const, faint),
      warningLightSelect: pick('yellow_300', 'yellow_800'),
    },
    text: {
      ...content,
      placeholder: pick('grey_500', 'grey_600'),
      alwaysDark: pick('grey_1000'),
      onDangerLight: pick('red_600', 'red_400'),
      onDangerLightHover: pick('red_700', 'red_300'),
      onDangerLightSelect: pick('red_800', 'red_200'),
      onWarningLight: pick('yellow_900', 'yellow_600'),
      onWarningLightHover: pick('grey_1000', 'yellow_600'),
      onWarningLightSelect: pick('yellow_1100', 'yellow_400'),
    },
    icon: { ...content, alwaysBlack: pick('grey_1000') },
    border: {
      default: pick('grey_100', 'grey_800'),
      hover: pick('grey_300', 'grey_600'),
      select: pick('grey_500', 'brand_500'),
      card: pick('grey_100', 'grey_900'),
      disable: pick('grey_100', 'grey_900'),
      divider: pick('grey_50', 'grey_900'),
      onInverse: pick('white', 'grey_1000'),
      alwaysBlack: pick('grey_1000'),
      alwaysGrey: pick('grey_500'),
      alwaysWhite: pick('white'),
      ...hues,
      brandLight: pick('brand_100', 'brand_200'),
    },
    link: {
      linkDefault: pick('brand_500'),
      linkHover: pick('brand_600', 'brand_400'),
      linkDisable: pick('grey_300', 'grey_700'),
    },
    canvas: {
      primary: mode === 'light' ? palette.base_grey10 : '#2A2B2D',
      secondary: mode === 'light' ? '#F9FBFD' : '#2A2C2E',
    },
  };
}

/**
 * Inferred from the builder, so a role added there is known to the theme's type at once.
 */
export type ColorRoles = ReturnType<typeof createColorRoles>;

export const colorLight = createColorRoles('light');
export const colorDark = createColorRoles('dark');
