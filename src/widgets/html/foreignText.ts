/**
 * Finds a text in another language than the app's, which has its full stop at its own end. Web pages
 * take it over as it is written here.
 */
export const FOREIGN_TEXT = /^(?![^]*[\u0590-\u08ff])[^]*[a-z]/i;
