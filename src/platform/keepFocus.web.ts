// A frame gets the cursor back a moment late, and loses what is typed until then.
export const keepFocus = { onMouseDown: (event: MouseEvent) => event.preventDefault() };
