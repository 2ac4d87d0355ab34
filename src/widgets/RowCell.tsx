/** A phone's screen reader goes by where the rows of a list stand. */
export const RowCell = undefined;
