import { getRandomBytes } from 'expo-crypto';

/** A text that nobody can guess. */
export const createRandomId = () => getRandomBytes(16).join('');
