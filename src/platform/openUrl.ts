import { openURL } from 'expo-linking';

/** Hands an address to the system: a page to the browser, a number to the phone. */
export async function openUrl(url: string): Promise<void> {
  await openURL(url);
}
