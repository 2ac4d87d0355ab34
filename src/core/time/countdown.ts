const MINUTE = 60;
const HOUR = 3600;
const DAY = 86400;

/** The parts of a countdown, from the seconds left. */
export const getTimeDays = (seconds: number) => Math.floor(seconds / DAY);
export const getTimeHours = (seconds: number) => Math.floor((seconds % DAY) / HOUR);
export const getTimeMinutes = (seconds: number) => Math.floor((seconds % HOUR) / MINUTE);
export const getTimeSeconds = (seconds: number) => Math.floor(seconds % MINUTE);
/** For a clock without hours. */
export const getAllMinutes = (seconds: number) => Math.floor(seconds / MINUTE);
