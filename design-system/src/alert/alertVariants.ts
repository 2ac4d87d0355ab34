/*
 * Maps each alert variant to its icon, its button variant and its colours. The tables are typed or
 * indexed by `AlertVariant`, so a new variant fails the type check until each has an entry.
 */
import type { ButtonVariant } from '../button/createButtonStyles';
import type { IconName } from '../icon/Icon';
import type { Theme } from '../theme/theme';

export type AlertVariant = 'info' | 'error' | 'warning' | 'success' | 'primary' | 'neutral';

export const variantIconMap: Record<AlertVariant, IconName> = {
  info: 'DangerCircle',
  error: 'IconlyCloseRemove',
  warning: 'DangerTriangle',
  success: 'Checkcircle',
  primary: 'DangerCircle',
  neutral: 'DangerCircle',
};

/**
 * Button variants have names of their own: `error` becomes `danger`, and `primary` takes a neutral
 * button.
 */
export const BUTTON_VARIANTS: Record<AlertVariant, ButtonVariant> = {
  info: 'primary',
  error: 'danger',
  warning: 'warning',
  success: 'success',
  primary: 'neutral',
  neutral: 'neutral',
};

/**
 * `primary` leaves out `plain` because its box has the brand colour, so its texts need the
 * `onBrand` role.
 */
export function getVariantColors({ color: { bg, text, icon } }: Theme, variant: AlertVariant) {
  const plain = { title: text.primary, description: text.secondary };
  return {
    info: { ...plain, box: bg.infoLight, glyph: icon.info },
    error: { ...plain, box: bg.dangerLight, glyph: icon.danger },
    warning: { ...plain, box: bg.warningLight, glyph: icon.warning },
    success: { ...plain, box: bg.successLight, glyph: icon.success },
    neutral: { ...plain, box: bg.secondary, glyph: icon.primary },
    primary: { box: bg.brand, title: text.onBrand, description: text.onBrand, glyph: icon.onBrand },
  }[variant];
}
