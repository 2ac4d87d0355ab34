/*
 * Chooses the colours of a chip from the theme in a fixed order: disabled first, then the neutral
 * colour, then a hue. The latter two build a table of all three variants, from which the caller
 * takes one.
 */
import { type Hue, onHue } from '../theme/hues';
import type { Theme } from '../theme/theme';

export interface ChipLook {
  variant: 'fill' | 'light' | 'outline';
  color: 'default' | Hue;
  selected: boolean;
  disabled: boolean;
}

/** The plate, what stands on it, and the border of an outlined chip. */
interface ChipColors {
  background: string;
  content: string;
  border?: string;
}

/**
 * A disabled chip loses its hue and its selection, so it must be asked about first. The test for
 * 'default' also narrows the colour to a Hue, which hueColors needs to form its keys.
 */
export function chipColors(theme: Theme, look: ChipLook): ChipColors {
  if (look.disabled) return disabledColors(theme, look);
  if (look.color === 'default') return neutralColors(theme, look)[look.variant];
  return hueColors(theme, look.color, look.selected)[look.variant];
}

const disabledColors = ({ palette, color }: Theme, { variant }: ChipLook): ChipColors => ({
  background: variant === 'outline' ? palette.transparent : color.bg.disable,
  content: color.text.disable,
  border: color.border.disable,
});

const neutralColors = (
  { palette, color: { bg, text, border } }: Theme,
  { selected }: ChipLook,
) => ({
  fill: { background: selected ? bg.inverseTertiary : bg.inversePrimary, content: text.onInverse },
  light: { background: selected ? bg.secondarySelect : bg.secondary, content: text.primary },
  outline: {
    background: selected ? bg.secondary : palette.transparent,
    content: text.primary,
    border: selected ? border.select : border.default,
  },
});

/**
 * Theme keys are put together from the hue and the state. A selected 'brand' gives 'brandSelect'
 * and 'brandLightSelect'; unselected, it gives 'brand' and 'brandLight'. A hue therefore needs all
 * these keys in the theme. The selected outline takes the plain light background, without the
 * state.
 */
function hueColors({ palette, color: { bg, text, border } }: Theme, hue: Hue, selected: boolean) {
  const state = selected ? 'Select' : '';
  const strong = `${hue}${state}` as const;
  const faint = `${hue}Light${state}` as const;
  const onFaint = `${onHue[hue]}Light${state}` as const;

  return {
    fill: { background: bg[strong], content: text[onHue[hue]] },
    light: { background: bg[faint], content: text[onFaint] },
    outline: {
      background: selected ? bg[`${hue}Light` as const] : palette.transparent,
      content: text[strong],
      border: border[strong],
    },
  };
}
