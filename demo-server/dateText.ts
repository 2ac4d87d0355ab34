const HOUR = 3_600_000;

/** A moment as the platform writes it, "2025-01-02 10:00:00". */
export function dateText(hoursFromNow: number): string {
  const date = new Date(Date.now() + hoursFromNow * HOUR);
  const minutesAhead = -date.getTimezoneOffset();
  return new Date(date.getTime() + minutesAhead * 60_000)
    .toISOString()
    .slice(0, 19)
    .replace('T', ' ');
}
