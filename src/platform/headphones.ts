import { requireOptionalNativeModule } from 'expo';

/** See `modules/headphones`; tests run without it. */
interface Headphones {
  addListener(event: 'onUnplugged', listener: () => void): { remove(): void };
}

const headphones = requireOptionalNativeModule<Headphones>('Headphones');

/** Calls back when the sound is about to go from the headphones to the loudspeaker. */
export function onHeadphonesOut(listener: () => void): () => void {
  const subscription = headphones?.addListener('onUnplugged', listener);
  return () => subscription?.remove();
}
