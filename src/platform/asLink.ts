/**
 * What makes a view or a text a link, beside what its press does. A browser also takes the address, if it
 * has one. No `role`: a phone's TouchableOpacity drops that.
 */
export const asLink = (_findAddress?: () => string | undefined) =>
  ({ accessibilityRole: 'link' }) as const;
