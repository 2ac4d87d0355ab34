/**
 * Sets no direction, unlike on a phone: the text keeps its inherited one.
 */
export const justify = () => ({ textAlign: 'justify' }) as const;
