export interface PressOptions<Press> {
  inProgress: boolean;
  disabled: boolean;
  /** What the button shows. */
  title?: string;
  /** What a screen reader says in place of that. */
  accessibilityLabel?: string;
  /** Of the button while it is pressed. */
  activeOpacity: number;
  onPress?: Press;
}

/** How a button answers presses: in progress it takes none, as a disabled one. */
export const pressOf = <Press>({
  inProgress,
  disabled,
  title,
  accessibilityLabel = title,
  ...press
}: PressOptions<Press>) => ({
  // Without a label Android's "busy" takes the place of the title, and stays there.
  accessibilityLabel,
  'aria-busy': inProgress,
  disabled: disabled || inProgress,
  ...press,
});
