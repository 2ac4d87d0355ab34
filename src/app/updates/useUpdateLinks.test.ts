/*
 * Presses the download with a web address, an sms link and no link at all, and expects openUrl to
 * be reached by the first alone.
 */
import { renderHook } from '@testing-library/react-native';
import { openUrl } from '#/platform/openUrl';
import { useUpdateLinks } from './useUpdateLinks';

jest.mock('#/platform/openUrl', () => ({ openUrl: jest.fn(async () => {}) }));

test('a new build is fetched from the web, whatever else the notice names', () => {
  const links = ['https://sorvenda.org/app.apk', 'sms:+989121234567', undefined];
  for (const target_version_link of links) {
    renderHook(() => useUpdateLinks({ target_version_link })).result.current.openDownload();
  }
  // Comparing the whole list of calls also rules out a second one.
  expect(jest.mocked(openUrl).mock.calls).toEqual([['https://sorvenda.org/app.apk']]);
});
