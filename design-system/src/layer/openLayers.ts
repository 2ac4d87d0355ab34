import { createRegister } from '../createRegister';

/** The sheets and modals that lie over the page in view, from the lowest to the one on top. */
export const openLayers = createRegister<string>();
