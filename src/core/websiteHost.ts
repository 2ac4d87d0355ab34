import { settings } from '#/platform/settings';

/** The platform's web site, whose pages open inside the app where it has them. */
export const WEBSITE_HOST = settings.WEBSITE_HOST ?? 'sorvenda.org';
