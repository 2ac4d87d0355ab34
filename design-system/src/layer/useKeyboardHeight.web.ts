/** A browser keeps its keyboard to itself. */
export const useKeyboardHeight = () => 0;
export const forgetKeyboard = () => {};
