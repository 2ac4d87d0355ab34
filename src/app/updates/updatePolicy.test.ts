import { decideOnUpdate } from './updatePolicy';

const NOW = Date.parse('2026-05-02T12:00:00Z');
/**
 * The two daily rows lie on either side of the 24 hours: 23 hours ago is 13:00 on the day before,
 * 25 hours ago is 11:00.
 */
const hoursAgo = (hours: number) => new Date(NOW - hours * 3_600_000).toISOString();

// In the daily rows the names run against the result: n0 is held and n1 offered, so only the time
// can decide.
test.each([
  ['of the installed build', { target_version: 20002008, force: true }, null, 'outdated'],
  ['without a build', { target_version: undefined, force: true }, null, 'outdated'],
  ['that is forced', { force: true }, null, 'forced'],
  ['that is forced, in a text', { force: '1' }, null, 'forced'],
  ['that is not forced, in a text', { force: '0' }, null, 'offered'],
  [
    'for every start',
    { frequency: 'every-open' },
    { date: hoursAgo(0), appUpdateId: 'n1' },
    'offered',
  ],
  ['to show once, new', { frequency: 'once' }, { date: hoursAgo(1), appUpdateId: 'n0' }, 'offered'],
  [
    'to show once, shown',
    { frequency: 'once' },
    { date: hoursAgo(900), appUpdateId: 'n1' },
    'held',
  ],
  [
    'to show once that has no name, shown',
    { frequency: 'once', nonce: undefined },
    { date: hoursAgo(1), appUpdateId: '' },
    'held',
  ],
  [
    'a day, 23 hours later',
    { frequency: 'daily' },
    { date: hoursAgo(23), appUpdateId: 'n0' },
    'held',
  ],
  [
    'a day, 25 hours later',
    { frequency: 'daily' },
    { date: hoursAgo(25), appUpdateId: 'n1' },
    'offered',
  ],
])('a notice %s', (_, notice, lastOffer, expected) => {
  // The row is spread last, so its explicit undefined replaces the default here and decideOnUpdate
  // falls back to build 0 or an empty name.
  const decision = decideOnUpdate({
    notice: { target_version: 20002009, nonce: 'n1', ...notice },
    installedBuild: 20002008,
    lastOffer,
    now: NOW,
  });
  expect(decision).toBe(expected);
});
