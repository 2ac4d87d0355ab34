import { createRegister } from '../createRegister';

/** In a browser: who waits for a press of the back button. It goes to the newest one alone. */
export const backButtonTakers = createRegister<() => void>();
