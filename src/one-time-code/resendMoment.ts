const DEFAULT_WAIT = 120;

/** When another code may be asked for, by the seconds that the platform gave. */
export const resendMoment = (seconds: number | undefined) =>
  Date.now() + (seconds || DEFAULT_WAIT) * 1000;
