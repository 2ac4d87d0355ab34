/**
 * Persian texts for the stages and outcomes of an app update, under upper-case keys, along with
 * two notices about the connection: no internet, and a VPN that is better turned off.
 */
export const splashScreen = {
  CHECKING_FOR_UPDATE: 'در حال بررسی به‌روزرسانی...',
  DOWNLOADING_PACKAGE: 'در حال دانلود به‌روزرسانی...',
  AWAITING_USER_ACTION: 'در انتظار تأیید شما...',
  INSTALLING_UPDATE: 'در حال نصب به‌روزرسانی...',
  UP_TO_DATE: 'اپلیکیشن به‌روز است.',
  UPDATE_IGNORED: 'به‌روزرسانی به بعد موکول شد.',
  UPDATE_INSTALLED: 'به‌روزرسانی نصب شد.',
  UNKNOWN_ERROR: 'به‌روزرسانی انجام نشد.',
  SYNC_IN_PROGRESS: 'به‌روزرسانی در حال انجام است...',
  noInternetAccess: 'به اینترنت متصل نیستید.',
  vpnAlarm: 'برای تجربه کاربری بهتر VPN خود را خاموش کنید.',
} as const;
