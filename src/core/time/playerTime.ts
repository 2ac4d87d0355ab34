import { twoDigits } from './twoDigits';

/**
 * A player's position, "01 : 05"; hours only when the whole lasts an hour. Padded, it has all
 * three parts and no blanks: "00:01:05".
 */
export function msToHMS(totalMs: number, currentMs: number, padded = false): string {
  const seconds = Number.isFinite(currentMs) ? Math.floor(currentMs / 1000) : 0;
  const parts = [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60), seconds % 60];
  const isLong = totalMs >= 3_600_000;
  if (padded) return [isLong ? parts[0] : 0, ...parts.slice(1)].map(asText).join(':');
  return parts
    .slice(isLong ? 0 : 1)
    .map(asText)
    .join(' : ');
}

const asText = (part = 0) => twoDigits(part);

/** The seconds of "h:mm", "h:mm:ss" or a number of seconds. */
export function timeToSeconds(time: string | number): number {
  const parts = String(time)
    .split(':')
    .map((part) => Number.parseInt(part, 10) || 0);
  const [first = 0, minutes = 0, seconds = 0] = parts;
  return parts.length === 1 ? first : first * 3600 + minutes * 60 + seconds;
}
