/** The rule of a field that can't stay empty. */
export const required = (text: string) => (text ? undefined : 'common.required');
