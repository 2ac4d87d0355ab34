/*
 * Checks the order of the parts in a device's name, and that an empty brand leaves no doubled
 * dash.
 */
import { getAuthDeviceNameParam } from './getAuthDeviceNameParam';

test.each([
  [{ isTablet: false, brand: 'Samsung' }, 'Mobile - Samsung - Android 13 - Application'],
  [{ isTablet: true, brand: '' }, 'Tablet - Android 13 - Application'],
])('%o is called %s', (device, name) => {
  expect(getAuthDeviceNameParam({ ...device, system: 'Android 13' })).toBe(name);
});
