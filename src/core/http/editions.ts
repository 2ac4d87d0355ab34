import { settings } from '#/platform/settings';

/** The two editions that are sold through an app store and pay through its billing. */
export const IS_CAFEBAZAAR = settings.TargetStore === 'Cafebazaar';
export const IS_MYKET = settings.TargetStore === 'Myket';
export const IS_IN_APP_STORE = IS_CAFEBAZAAR || IS_MYKET;
