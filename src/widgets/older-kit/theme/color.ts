/*
 * Turns a mode into the older kit's tree of colour roles. Inside `createColors`, `pick` chooses
 * between a light and a dark palette name, while a role that reads `palette` directly looks the
 * same in both modes. The small helpers before it build the parts of a button's look as pairs, and
 * each button variant spreads the pairs it needs into one flat object. `createAppTheme` puts the
 * finished tree into the theme under `color`, and the types at the end take their names from its
 * keys, so the tree is the one place where a role is added.
 */
import { type PaletteName, palette } from './palette';

/** Of a button: at rest and when it is disabled. */
const ground = (background: string, backgroundDisabled = background) => ({
  background,
  backgroundDisabled,
});
/**
 * With one argument the disabled colour equals the one at rest: `title(palette.white)` gives white
 * for both `textColor` and `textColorDisabled`. Give the second argument wherever a disabled
 * button should look different.
 */
const title = (textColor: string, textColorDisabled = textColor) => ({
  textColor,
  textColorDisabled,
});
/**
 * Only the `outline` variants carry these two keys, so a `fill` or `text` variant has no border
 * colour to read. The three helpers share no key, which is why their spreads can stand in any
 * order within a variant without one replacing another.
 */
const edge = (borderColor: string, borderColorDisabled = borderColor) => ({
  borderColor,
  borderColorDisabled,
});
/**
 * Transparent both at rest and when disabled, since the second colour falls back to the first. The
 * variants spread it, so each has its own copy of the two values. An outline that needs a ground
 * calls `ground` itself, as `secondary` does to get a different colour when disabled in dark mode.
 */
const noGround = ground(palette.transparent);

/** The colour roles of a mode; where the modes differ, the light colour comes first. */
export const createColors = (mode: 'light' | 'dark') => {
  // Takes names and not colours, so a misspelt name fails to compile. `pick('white', 'primary10')`
  // reads `palette.white` in light mode and `palette.primary10` in dark mode. The order of the
  // arguments is the only thing that tells the modes apart: swapped names still compile and show
  // the dark colour in light mode.
  const pick = (light: PaletteName, dark: PaletteName) => palette[mode === 'light' ? light : dark];
  // Each call builds a new tree, so two calls for one mode give equal but not identical objects.
  // As an example of how the parts join, `button.error.fill` in light mode becomes `background`
  // red06, `backgroundDisabled` red04 and white for both text colours. In dark mode its disabled
  // ground is red06 as well, so there the colours don't show that the button is disabled.
  return {
    background: pick('white', 'primary10'),
    backgroundDark: palette.zinc02,
    divider: pick('zinc03', 'gray07'),
    divider2: palette.gray03,
    border: pick('zinc03', 'gray07'),
    shadow: palette.zinc03,
    loaderBG: palette.zinc02,
    lightBG: pick('zinc01', 'gray08'),
    text: {
      primary: palette.primary06,
      onPrimary: palette.white,
      title: pick('zinc10', 'gray01'),
      dark: pick('zinc09', 'gray02'),
      body: pick('zinc07', 'gray04'),
      body2: pick('zinc06', 'gray05'),
      icon: pick('zinc05', 'gray06'),
      onBackground: pick('zinc08', 'gray02'),
      error: pick('red08', 'red07'),
      onError: palette.white,
      lightColor: pick('zinc02', 'gray07'),
      black: palette.black,
    },
    button: {
      primary: {
        fill: {
          ...ground(palette.primary06, pick('primary03', 'primary09')),
          ...title(palette.white, pick('zinc01', 'gray07')),
        },
        outline: {
          ...noGround,
          ...title(palette.primary06, pick('primary02', 'primary08')),
          ...edge(palette.primary06, pick('primary03', 'primary08')),
        },
        text: { ...noGround, ...title(palette.primary06, pick('primary02', 'primary08')) },
      },
      secondary: {
        fill: {
          ...ground(pick('primary10', 'white'), pick('zinc02', 'gray07')),
          ...title(pick('zinc02', 'gray09'), pick('zinc04', 'gray08')),
        },
        outline: {
          ...ground(palette.transparent, pick('transparent', 'gray08')),
          ...title(pick('zinc09', 'gray01'), pick('zinc03', 'gray06')),
          ...edge(pick('zinc10', 'gray01'), pick('zinc04', 'gray07')),
        },
        text: { ...noGround, ...title(pick('zinc09', 'gray01'), pick('zinc04', 'gray06')) },
      },
      tertiary: {
        fill: {
          ...ground(pick('zinc02', 'gray08'), pick('zinc01', 'gray07')),
          ...title(pick('zinc07', 'gray03'), pick('zinc04', 'gray06')),
        },
        outline: {
          ...ground(pick('zinc02', 'gray08'), pick('zinc01', 'gray07')),
          ...title(pick('zinc07', 'gray03'), pick('zinc04', 'gray06')),
          ...edge(palette.transparent),
        },
        text: { ...noGround, ...title(pick('zinc06', 'gray03'), pick('zinc03', 'gray07')) },
      },
      success: {
        fill: { ...ground(palette.green07), ...title(palette.white) },
        outline: { ...noGround, ...title(palette.green07), ...edge(palette.green07) },
        text: { ...noGround, ...title(palette.green07) },
      },
      error: {
        fill: { ...ground(palette.red06, pick('red04', 'red06')), ...title(palette.white) },
        outline: {
          ...noGround,
          ...title(palette.red06, pick('red04', 'red06')),
          ...edge(palette.red06, pick('red04', 'red06')),
        },
        text: { ...noGround, ...title(palette.red06, pick('red04', 'red06')) },
      },
    },
    input: {
      background: pick('white', 'primary10'),
      backgroundFlat: pick('zinc01', 'gray08'),
      textColor: pick('zinc09', 'gray04'),
      textColorDisabled: palette.zinc05,
      placeholderColor: palette.primary06,
      borderColorBottom: palette.primary02,
      borderColor: palette.zinc04,
      borderColorFocus: palette.primary06,
      borderColorDisabled: palette.zinc03,
      borderColorError: palette.red06,
      error: palette.red06,
      hintError: palette.red07,
      hintSuccess: palette.green08,
      success: palette.green07,
    },
    buttonGroup: {
      borderColor: {
        primary: palette.primary03,
        secondary: palette.zinc02,
      },
      backgroundColor: {
        primary: palette.primary01,
        secondary: palette.zinc01,
      },
      textColor: {
        primary: palette.zinc08,
        secondary: palette.zinc07,
        selected: {
          primary: palette.primary08,
          secondary: palette.zinc09,
        },
      },
    },
    switch: {
      enabled: palette.primary06,
      disabled: pick('zinc03', 'gray07'),
      textEnabled: pick('zinc10', 'gray04'),
      textDisabled: pick('zinc05', 'gray06'),
      thumbEnabled: palette.white,
      thumbDisabled: pick('white', 'gray05'),
    },
    checkBox: {
      icon: {
        checked: palette.primary06,
        unchecked: pick('white', 'gray08'),
      },
      border: {
        unchecked: pick('zinc04', 'gray07'),
      },
      title: {
        enabled: pick('zinc07', 'gray04'),
        disabled: pick('zinc05', 'gray06'),
        icon: palette.white,
      },
    },
    radio: {
      selected: palette.primary06,
      default: pick('white', 'gray08'),
      border: palette.gray07,
      textDefault: pick('zinc10', 'gray06'),
      textDisabled: pick('zinc05', 'gray07'),
    },
    alert: {
      success: palette.green02,
      error: pick('red01', 'red02'),
      info: pick('zinc02', 'gray09'),
      font: {
        success: pick('green08', 'green09'),
        error: pick('red07', 'red08'),
        info: pick('zinc09', 'gray04'),
      },
    },
    badge: {
      primary: palette.primary01,
      secondary: pick('zinc02', 'gray07'),
      tertiary: palette.red07,
      fourthly: palette.red01,
      title: {
        primary: palette.primary07,
        secondary: pick('zinc06', 'gray03'),
        tertiary: palette.white,
        fourthly: palette.red07,
      },
    },
    login: {
      alert: palette.zinc05,
      forgetPassQuestion: palette.zinc06,
      success: palette.green07,
    },
    otp: {
      phoneText: palette.zinc03,
    },
    image: {
      background: palette.white,
    },
    courseItem: {
      background: palette.white,
      border: palette.zinc04,
      footerBackground: palette.zinc01,
      basket: palette.primary06,
      titleColor: palette.zinc08,
      oldPrice: palette.zinc05,
      off: palette.red07,
      unLike: palette.zinc07,
      whiteOpacity: 'rgba(255,255,255,0.7)',
      lightRed: palette.red02,
      darkRed: palette.red08,
    },
    homeCategory: {
      title: palette.zinc09,
      background: palette.zinc02,
    },
    profileItem: {
      title: palette.primary10,
      icon: pick('primary09', 'primary04'),
      arrowBack: palette.zinc05,
      white: palette.white,
      border: palette.zinc03,
      zinc: palette.zinc06,
      black: palette.black,
      red7: palette.red07,
    },
    header: {
      bg: palette.white,
      icon: palette.zinc05,
    },
    modal: {
      backdrop: palette.black,
    },
    selectBox: {
      title: pick('zinc08', 'gray04'),
      innerBox: pick('zinc06', 'gray05'),
      border: pick('zinc04', 'gray07'),
      lightBorder: palette.zinc03,
      background: pick('zinc01', 'gray08'),
      dataTitle: pick('zinc07', 'gray04'),
      dropDownBg: pick('white', 'gray08'),
    },
    education: {
      primary: pick('primary08', 'primary04'),
      border: palette.zinc03,
      delete: palette.red06,
    },
    filePicker: {
      border: pick('zinc04', 'gray07'),
      bg: pick('zinc01', 'gray08'),
      text: pick('zinc06', 'gray05'),
      plusIcon: palette.primary06,
      bgIcon: palette.primary03,
      lightBorder: pick('zinc03', 'gray07'),
      closeIcon: palette.red05,
      pdfIcon: palette.primary07,
    },
    orderHistory: {
      failed: palette.red07,
      success: palette.green07,
      border: palette.zinc03,
    },
    flashMessage: {
      title: palette.gray04,
    },
    requestTicket: {
      adminBG: palette.primary01,
      adminIcon: palette.primary09,
    },
    wallet: {
      primary5: palette.primary05,
      primary9: palette.primary09,
      lightRed: palette.red02,
      red: palette.red08,
      green: palette.green08,
      lightGreen: palette.green02,
    },
    contactUs: {
      primary9: palette.primary09,
      primary10: palette.primary10,
      title: palette.zinc10,
      border: palette.primary05,
      lightBg: palette.primary01,
      divider: palette.zinc03,
    },
    questions: {
      selectedTitle: pick('primary09', 'primary04'),
      title: pick('zinc06', 'gray05'),
      border: pick('zinc03', 'gray07'),
    },
  };
};

/**
 * Follows the keys of `text`, so `onBackground` is a valid name just because the role stands
 * there. Renaming or removing a role makes the code that names it fail to compile, which shows
 * where it is still in use.
 */
export type TextColor = keyof ReturnType<typeof createColors>['text'];
/**
 * Names the groups under `button`, from `primary` to `error`. Each has `fill`, `outline` and
 * `text`, so a look can be found by colour and then by variant; a new group needs all three for
 * that to go on working.
 */
export type ButtonColor = keyof ReturnType<typeof createColors>['button'];
