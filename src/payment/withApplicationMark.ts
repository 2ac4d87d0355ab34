/** The gateway then leads back into the app, not to the web site. */
export function withApplicationMark(gateway: string): string {
  const address = new URL(gateway);
  address.searchParams.set('application', 'new');
  return address.href;
}
