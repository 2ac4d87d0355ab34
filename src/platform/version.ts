/** MAJOR.MINOR.PATCH; a store takes each only once. */
export const APP_VERSION = '2.2.8';

const [major = 0, minor = 0, patch = 0] = APP_VERSION.split('.').map(Number);

/** The form in which builds are compared: MAJOR × 10⁷ + MINOR × 10³ + PATCH. */
export const APP_BUILD = major * 10_000_000 + minor * 1000 + patch;
