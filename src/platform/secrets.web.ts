// A browser has no keystore, and its build is for trying and testing.

export const seal = (secret: string): string => secret;
export const unseal = (sealed: string): string | undefined => sealed;
