/**
 * Finds a text in another language than the app's, which has its full stop at its own end. Web pages
 * take it over as it is written here.
 */
export const FOREIGN_TEXT = /^(?![\s\S]*[\u0590-\u08ff])[\s\S]*[a-z]/i;
