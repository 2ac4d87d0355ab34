/** What makes a view or a text a link, beside what its press does. A browser also takes the address, if it has one. */
export const asLink = (_findAddress?: () => string | undefined) => ({ role: 'link' }) as const;
