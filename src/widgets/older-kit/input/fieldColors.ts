import type { AppTheme } from '../theme/appTheme';

interface FieldState {
  /** A flat field has no border to show its focus with. */
  isFlat: boolean;
  isFocused: boolean;
  disabled: boolean;
  /** What the message under the field tells. */
  outcome?: 'success' | 'error';
}

/** The colours of a field's pieces; what a later line says wins. */
export function fieldColors(
  input: AppTheme['color']['input'],
  { isFlat, isFocused, disabled, outcome }: FieldState,
) {
  const { textColor, textColorDisabled, borderColorFocus, hintError } = input;
  const outcomes = {
    success: { border: input.success, placeholder: input.success, iconRight: input.hintSuccess },
    error: { border: input.borderColorError, placeholder: input.error, iconRight: hintError },
  };
  return {
    background: isFlat ? input.backgroundFlat : input.background,
    text: textColor,
    iconLeft: textColor,
    iconRight: textColor,
    border: input.borderColor,
    placeholder: textColorDisabled,
    ...(isFocused && { border: borderColorFocus, placeholder: input.placeholderColor }),
    ...(isFocused && !isFlat && { iconRight: borderColorFocus }),
    ...(isFocused && isFlat && { placeholder: textColor }),
    ...(disabled && { border: input.borderColorDisabled }),
    // The left icon warns even beside good news.
    ...(outcome && { ...outcomes[outcome], iconLeft: hintError }),
    ...(disabled && {
      text: textColorDisabled,
      iconLeft: textColorDisabled,
      iconRight: textColorDisabled,
    }),
  };
}
