/*
 * Keeps a sample list of signed-in devices and tells whether an account has room for another. Only
 * one account has such a list; the others have no devices and so always have room. A sign-in
 * without room gets an id from heldBackId, by which findHeldBack finds its account again.
 */
import { type Account, accounts } from './accounts';
import { remember } from './state';

/**
 * Room means fewer than three, so two of the four sample devices must go first.
 */
const MOST_DEVICES = 3;
const MINA = 4;

/** Mina is signed in on more devices than anybody may be. */
const devices = remember(() => [
  {
    id: 1,
    device_info: 'Mobile - Samsung - Android 14 - Application',
    last_used_at: 'امروز، ۱۰:۲۴',
    ip: '5.160.12.7',
  },
  { id: 2, device_info: 'Chrome - Windows 11', last_used_at: 'دیروز، ۲۱:۰۵', ip: '5.160.12.7' },
  { id: 3, device_info: 'Safari - iPad', last_used_at: '۱۲ آذر ۱۴۰۴' },
  { id: 4 },
]);

export const devicesOf = (account?: Account) => (account?.id === MINA ? devices.value : []);

export const hasRoom = (account: Account) => devicesOf(account).length < MOST_DEVICES;

export function signOutDevice(account: Account, id: unknown) {
  // The comparison is strict: the string "2" removes nothing.
  if (account.id === MINA) devices.value = devices.value.filter((device) => device.id !== id);
}

/** Names a sign-in that waits for room. */
export const heldBackId = (account: Account) => `waiting-${account.id}`;

export const findHeldBack = (id: unknown) =>
  accounts.value.find((account) => heldBackId(account) === id);
