/** A browser won't hand LinkedIn's answer to the app: the demo server stands in for it. */
export const LINKEDIN_ADDRESS = '/linkedin/';
