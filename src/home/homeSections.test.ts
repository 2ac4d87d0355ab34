/*
 * Checks that orderSections picks sections by what is offered yet keeps Home's own order, whatever
 * the order or shape of the input.
 */
import { homeSections, orderSections } from './homeSections';

/**
 * Takes unknown so that a case can pass a bare string, which the parameter type would refuse.
 */
const keysFor = (offered: unknown) => orderSections(offered as string[]).map(({ key }) => key);

const FIXED = ['university', 'subscription', 'certification', 'leaderboard'];
const EVERY = [
  'mostView',
  'newest',
  'university',
  'mostViewEngineering',
  'subscription',
  'mostViewLanguage',
  'certification',
  'mostViewFree',
  'leaderboard',
  'newestFree',
  'mostViewProgramming',
  'mostViewAi',
  'suggested',
  'favorites',
  'coming',
  'lastViewed',
  'webinars',
];

// The bare string needs its own case: includes also exists on strings, and would find
// 'newProductFree' and add newestFree.
test.each([
  ['nothing', [], FIXED],
  ['no list at all', undefined, FIXED],
  ['something that is no list', 'newProductFree', FIXED],
  ['lists that Home does not know', ['recommendedProducts', 'new'], FIXED],
  ['one list twice', ['newProductMonetary', 'newProductMonetary'], ['newest', ...FIXED]],
  ['every list, backwards', homeSections.flatMap(({ card }) => card ?? []).reverse(), EVERY],
])('the sections when the platform offers %s', (_, offered, expected) => {
  expect(keysFor(offered)).toEqual(expected);
});
