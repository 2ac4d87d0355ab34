/*
 * Builds the requests for data that belongs to no single course, order or account. Each method
 * hands back a request that the caller starts, as the country check does with fetchInBackground.
 */
import { http } from '#/core/http/http';
import { path } from '#/core/http/path';
import type { AppUpdateInfo } from '#/core/records/AppUpdateInfo';
import type { LayoutData } from '#/core/records/LayoutData';
import type { StaticData } from '#/core/records/StaticData';

/** Calls about the app as a whole. */
export const commonApi = {
  layout: () => http.get<{ data: LayoutData }>({ url: 'v1/layout' }),
  pageNotice: (id: string) =>
    http.get<{ data: { message?: string } }>({ url: path`v1/notices/${id}` }),
  checkForHardUpdate: () => http.get<AppUpdateInfo>({ url: 'v1/code/push' }),
  // The country may be missing; AppConfigProvider then takes the phone to be at home.
  ipInfo: () => http.get<{ country?: string }>({ url: 'v1/ip/info' }),
  provinces: () => http.get({ url: 'v1/provinces?with_cities=true' }),
  captcha: () => http.get<{ data: { captcha?: boolean } }>({ url: 'v1/settings/global/captcha' }),
  static: () => http.get<{ data: StaticData }>({ url: 'v1/static', isSecure: false }),
};
