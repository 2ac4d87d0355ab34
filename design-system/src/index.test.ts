/*
 * Fails when the index exports a table of the light theme, compared by identity.
 */
import * as kit from './index';
import { lightTheme } from './theme/theme';

test('tokens are handed out by the theme alone', () => {
  const tables = new Set<unknown>(Object.values(lightTheme));
  expect(Object.entries(kit).filter(([, offered]) => tables.has(offered))).toEqual([]);
});
