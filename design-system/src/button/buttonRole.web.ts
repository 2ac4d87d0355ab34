/**
 * Toggles keep the button role here and tell their state through `aria-pressed`.
 */
export const buttonRole = (isPressed?: boolean) =>
  ({ accessibilityRole: 'button', 'aria-pressed': isPressed }) as const;
