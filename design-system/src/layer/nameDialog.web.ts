/** What a screen reader says of a layer: its title, or the label of one that shows none. */
export const nameDialog = (titleId: string, label?: string) => ({
  'aria-labelledby': titleId,
  'aria-label': label,
});
