/**
 * Persian texts for downloads and storage. The quality keys are quoted because they start with a
 * digit, and `downloadFailed` needs a `title`.
 */
export const offlineMode = {
  videoQuality: 'کیفیت ویدیو',
  downloadOnlyWiFi: 'دانلود فقط با Wi-Fi',
  '480p': '480p (SD)',
  '720p': '720p (HD)',
  downloadSdCard: 'دانلود روی کارت حافظه',
  phoneMemory: 'حافظه گوشی',
  sdMemory: 'کارت حافظه',
  otherFiles: 'سایر فایل‌ها',
  freeMemory: 'فضای خالی',
  downloadFailed: 'درس «{{title}}» دانلود نشد. لطفاً دوباره تلاش کنید.',
  phoneIsFull: 'حافظه گوشی پر است و دانلود درس‌ها ادامه پیدا نکرد.',
} as const;
