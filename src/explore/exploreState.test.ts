/*
 * Checks the functions of exploreState in the order a search goes through them: a start from a
 * record, changes to the filters, then a query made anew. Chips and query are checked apart,
 * because a change of filter reaches the chips at once and the query only through withQuery.
 */
import { defaultFilter, type ExploreParams } from '#/core/records/ExploreParams';
import {
  addFilter,
  deleteAllFilters,
  deleteFilter,
  type ExploreState,
  pickFilters,
  startExplore,
  withPage,
  withQuery,
} from './exploreState';

/** The conditions of a query, as the address carries them. */
const conditionsOf = ({ apiFilter }: ExploreState) => {
  // These five are set whatever the filters are, so taking them out leaves what the filters add.
  const { page, count, bought, term, sort, ...conditions } = apiFilter;
  // The round trip through JSON drops the keys that are undefined, which is how withQuery marks a
  // filter without a condition.
  return JSON.parse(JSON.stringify(conditions));
};
const titlesOf = ({ filters }: ExploreState) => filters.map(({ title }) => title);

test('without a record, all courses but the own ones are searched', () => {
  const { apiFilter, filters } = startExplore();
  expect(JSON.parse(JSON.stringify(apiFilter))).toEqual({
    page: 1,
    count: 30,
    bought: 'exclude',
    term: '',
    sort: 'most_sold',
  });
  expect(filters).toEqual([]);
});

/**
 * The ids are not in numeric order, so '12,7' below shows that the query keeps the order of the
 * record.
 */
const categories = [
  { id: 12, name: 'پایتون' },
  { id: 7, name: 'جاوا' },
];
const instructors = [{ id: 42, title: 'کاوه زندی' }];

// Each row holds a name, the record's filters, the expected chip titles and the expected
// conditions. 'cheap' matches no entry of costItems and so gets no chip, yet it goes into the
// query unchanged.
test.each<[string, ExploreParams['filters'], string[], object]>([
  [
    'categories and a price',
    { ...defaultFilter, costType: 'free', categories },
    ['پایتون', 'جاوا', 'رایگان'],
    { cost: 'free', category_id: '12,7' },
  ],
  ['an instructor', { ...defaultFilter, instructors }, ['کاوه زندی'], { instructor_id: '42' }],
  [
    'types and certificates, which have no chips',
    { ...defaultFilter, productType: ['webinar'], certificateType: 'with' },
    [],
    { type: 'webinar', certificate: 'with' },
  ],
  [
    'a word that the app does not know',
    { ...defaultFilter, costType: 'cheap' } as unknown as ExploreParams['filters'],
    [],
    { cost: 'cheap' },
  ],
])('a record with %s', (_, filters, chips, conditions) => {
  const state = startExplore({ filters });
  expect(titlesOf(state)).toEqual(chips);
  expect(conditionsOf(state)).toEqual(conditions);
  // The first instructor's name also becomes the search text.
  expect(state.searchTerm).toBe(filters?.instructors?.[0]?.title ?? '');
});

test('a search with Persian digits finds what is written with Latin ones', () => {
  const { apiFilter } = withQuery({ ...startExplore(), searchTerm: 'اکسل ۲۰۱۹' });
  expect(apiFilter.term).toBe('اکسل 2019');
});

test('a filter changes its chips at once, and the query only when that is made anew', () => {
  // Starts from page 3, so that the return to page 1 can be seen below.
  const opened = withPage(startExplore({ filters: { ...defaultFilter, categories } }), 3);
  const ticked = addFilter(opened, 'product_type', ['course', 'exam'], ['ویدئویی', 'آزمون']);
  const state = addFilter(ticked, 'cost', 'not_free', ['غیررایگان']);
  expect(titlesOf(state)).toEqual(['پایتون', 'جاوا', 'ویدئویی', 'آزمون', 'غیررایگان']);
  // Compares identity: addFilter copies the state but must hand on the very same query object.
  expect(state.apiFilter).toBe(opened.apiFilter);
  expect(withQuery(state).apiFilter).toMatchObject({ page: 1, type: 'course,exam' });

  // 'all' is the value of an unset cost, so addFilter ignores the title it is given and clears the
  // earlier cost chip.
  expect(titlesOf(addFilter(state, 'cost', 'all', ['همه']))).not.toContain('همه');
});

test('a filter that is taken back takes no other with it', () => {
  // Both chips have the id 5, so a match by id alone would remove the two together.
  const category = { type: 'category', id: 5, title: 'هنر' } as const;
  const instructor = { type: 'instructor', id: 5, title: 'نوید سهرابی' } as const;
  const picked = pickFilters(pickFilters(startExplore(), 'category', [category]), 'instructor', [
    instructor,
  ]);
  const state = addFilter(picked, 'product_type', ['course', 'exam'], ['ویدئویی', 'آزمون']);

  expect(titlesOf(deleteFilter(state, category))).toEqual(['نوید سهرابی', 'ویدئویی', 'آزمون']);
  // The title names one of two types, but the whole field goes back to its empty list, so both
  // chips and the `type` condition disappear.
  const withoutTypes = deleteFilter(state, { type: 'product_type', title: 'آزمون' });
  expect(conditionsOf(withQuery(withoutTypes))).toEqual({ category_id: '5', instructor_id: '5' });
  expect(conditionsOf(withQuery(deleteAllFilters(state)))).toEqual({});
});

test('a subject that a link names twice is taken back at once', () => {
  // Gives chips with the ids 12, 7, 12, 7; taking back 12 removes both of its chips and leaves 7
  // twice.
  const twice = startExplore({
    filters: { ...defaultFilter, categories: [...categories, ...categories] },
  });
  // The title plays no part here: a picked chip is matched by type and id.
  expect(titlesOf(deleteFilter(twice, { type: 'category', id: 12, title: '' }))).toEqual([
    'جاوا',
    'جاوا',
  ]);
});
