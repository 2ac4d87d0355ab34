/** On a phone a layer that has a name keeps the screen reader from what is in it: it begins with the title instead. */
export const nameDialog = (_titleId: string, _label?: string) => ({});
