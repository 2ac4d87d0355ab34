import { http } from '#/core/http/http';

/** Another device on which the account is signed in. Its texts are shown as they come. */
export interface ActiveDevice {
  id: number | string;
  device_info?: string;
  last_used_at?: string;
  ip?: string;
}

/** Making room for this device when the account is signed in on as many as it may be. */
export const deviceApi = {
  sendOtp: (data: { username: string }) =>
    http.post<{ data: { remain_time?: number } }>({ url: 'v1/users/devices/otp', data }),
  validateOtp: (data: { username: string; code: string }) =>
    http.post<{ data: { temp_id?: string } }>({ url: 'v1/users/devices/otp/validate', data }),
  activeDevices: (temp_id: string) =>
    http.post<{ data: { devices?: ActiveDevice[] } }>({
      url: 'v1/users/devices/get',
      data: { temp_id },
    }),
  logoutActiveDevice: (data: { temp_id: string; token_id: ActiveDevice['id'] }) =>
    http.post<{ data: { can_login?: boolean } }>({ url: 'v1/users/devices/logout', data }),
};
