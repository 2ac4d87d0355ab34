import { convertToPersianDigitName } from '#/core/convertToPersianDigitName';
import { getTimeDays, getTimeHours, getTimeMinutes, getTimeSeconds } from '#/core/time/countdown';
import { t } from '#/texts/t';

/** "دو روز + 5 : 4 : 3": a line that runs from the right shows the hours left of the minutes. */
export function formatTimeLeft(seconds: number): string {
  const clock = [getTimeSeconds(seconds), getTimeMinutes(seconds), getTimeHours(seconds)];
  const days = getTimeDays(seconds);
  const day = days < 100 ? convertToPersianDigitName(days) : days;
  return (days > 0 ? `${t('product.dayPlus', { day })} ` : '') + clock.join(' : ');
}
