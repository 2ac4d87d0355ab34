import { createRegister } from '../createRegister';

/** How each picture that didn't come is tried again. */
export const pictureRetries = createRegister<() => void>();

/** The device is back online, or the reader back in the app: what failed before may load now. */
export function retryPictures() {
  for (const retry of pictureRetries.get()) retry();
}
