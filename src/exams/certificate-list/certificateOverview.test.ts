import { getOverview } from './certificateOverview';

test.each([
  ['nothing of either kind', [0, false, 0], 'atc', { isAccountEmpty: true }],
  ['both kinds on one page', [3, true, 5], 'atc', { showCombined: true }],
  ['one row too many', [3, true, 6], 'atc', { showModeFilter: true }],
  ['only courses in progress', [0, true, 20], 'ntc', { showSort: true }],
  ['only certificates', [20, false, 0], 'atc', { showSort: true }],
  ['many certificates and nothing else to take', [9, true, 0], 'ntc', { showModeFilter: true }],
  ['courses that lead to nothing more', [0, true, 0], 'ntc', {}],
] as const)('with %s', (_, [taken, hasPending, inProgress], mode, expected) => {
  expect(getOverview({ taken, hasPending, inProgress }, mode)).toEqual({
    isAccountEmpty: false,
    showCombined: false,
    showModeFilter: false,
    showSort: false,
    ...expected,
  });
});
