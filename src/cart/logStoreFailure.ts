/** Only the words of it: what failed may hold the purchase's token. */
export function logStoreFailure(error: unknown) {
  console.warn('Store billing failed:', error instanceof Error ? error.message : '');
}
