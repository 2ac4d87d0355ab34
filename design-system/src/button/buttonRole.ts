/** What a screen reader is told of a button; of one that stays pressed also whether it is. */
export const buttonRole = (isPressed?: boolean) =>
  isPressed === undefined
    ? ({ accessibilityRole: 'button' } as const)
    : ({ accessibilityRole: 'togglebutton', 'aria-checked': isPressed } as const);
