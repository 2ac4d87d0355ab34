/** Where LinkedIn lets other apps sign its users in. */
export const LINKEDIN_ADDRESS = 'https://www.linkedin.com/oauth/v2/';
