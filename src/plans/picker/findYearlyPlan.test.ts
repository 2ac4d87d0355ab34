/*
 * Checks which plans count as yearly, by length or by slug.
 */
import { findYearlyPlan } from './findYearlyPlan';

/**
 * Comes first in each list and matches neither rule, so a hit means it was skipped.
 */
const sixMonths = { id: 9, slug: 'six_months', duration_days: 180 };

test.each([
  ['of 365 days', { id: 10, duration_days: 365 }, 10],
  ['with "year" in its slug', { id: 10, slug: 'two_years', duration_days: 730 }, 10],
  ['with "Year" in its slug', { id: 10, slug: 'Yearly', duration_days: 360 }, undefined],
])('a plan %s', (_, plan, expected) => {
  expect(findYearlyPlan([sixMonths, plan])?.id).toBe(expected);
});
