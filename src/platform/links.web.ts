/** A page's links are its addresses, which the navigators read themselves. */
export const takeLink = () => null;
export const subscribeToLinks = () => () => {};
