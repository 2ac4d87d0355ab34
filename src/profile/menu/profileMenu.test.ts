/*
 * Checks which menu rows each edition leaves out, and how a user's name and number are put
 * together when either is blank.
 */
import { getUserDisplayName } from './getUserDisplayName';
import { getProfileMenu, PROFILE_MENU_ITEMS } from './profileMenuItems';

test.each([
  ['the general edition', { freeMode: false, isInAppStore: false }, []],
  ['a store edition', { freeMode: false, isInAppStore: true }, ['wallet']],
  ['free mode', { freeMode: true, isInAppStore: false }, ['orders', 'wallet']],
])('the menu of %s', (_, situation, hidden) => {
  const shown = getProfileMenu(situation).map(({ id }) => id);
  // The length and the filter belong together: in free mode seven of the nine rows must remain,
  // and neither orders nor wallet may be among them.
  expect(shown).toHaveLength(PROFILE_MENU_ITEMS.length - hidden.length);
  expect(shown.filter((id) => hidden.includes(id))).toEqual([]);
});

test.each([
  [
    { first_name: ' سارا ', last_name: 'احمدی', mobile: '09121234567 ' },
    'سارا احمدی (۰۹۱۲۱۲۳۴۵۶۷)',
  ],
  [{ first_name: 'سارا', last_name: ' ' }, 'سارا'],
  [{ first_name: ' ', last_name: ' ', mobile: '0912' }, '۰۹۱۲'],
  [{}, ''],
])('%j is shown as "%s"', (user, expected) => {
  expect(getUserDisplayName(user)).toBe(expected);
});
