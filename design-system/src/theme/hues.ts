/** The six hues, each with the role of what stands on it: `text.onBrand`, `icon.onBrandLight`. */
export const onHue = {
  brand: 'onBrand',
  accent: 'onAccent',
  danger: 'onDanger',
  success: 'onSuccess',
  warning: 'onWarning',
  info: 'onInfo',
} as const;

export type Hue = keyof typeof onHue;

export const HUES = Object.keys(onHue) as Hue[];
