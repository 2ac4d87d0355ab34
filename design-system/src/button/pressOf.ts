export interface PressOptions<Press> {
  inProgress: boolean;
  disabled: boolean;
  /** Of the button while it is pressed. */
  activeOpacity: number;
  onPress?: Press;
}

/** How a button answers presses: in progress it takes none, as a disabled one. */
export const pressOf = <Press>({ inProgress, disabled, ...press }: PressOptions<Press>) => ({
  'aria-busy': inProgress,
  disabled: disabled || inProgress,
  ...press,
});
