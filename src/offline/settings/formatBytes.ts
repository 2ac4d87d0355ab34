const UNITS = ['B', 'KB', 'MB', 'GB', 'TB'];

/** "1.50MB", as phones count their storage: in steps of a thousand. */
export function formatBytes(bytes: number): string {
  const step = Math.min(Math.floor(Math.log10(Math.max(1, bytes)) / 3), UNITS.length - 1);
  return `${(bytes / 1000 ** step).toFixed(2)}${UNITS[step]}`;
}
