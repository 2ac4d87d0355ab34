/*
 * Draws home sections with their real hooks over a fake fetch, navigation and clock, then checks
 * which lists were requested, where see-all leads and what is shown. The fake fetch answers card
 * requests from cards and all others from tree, so a test sets these before it draws. draw and
 * press both end in settle, which lets the replies arrive before anything is checked.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'design-system';
import type { ComponentType } from 'react';
import { aCard } from '#/catalogue/cards/aCard';
import { MostViewSection } from '#/catalogue/sections/MostViewSection';
import { AuthContext, initialState } from '#/core/auth/useAuth';
import { defaultFilter } from '#/core/records/ExploreParams';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { forgetReplies } from '#/core/requests/replies';
import { ComingSection } from './ComingSection';
import { FavoritesSection } from './FavoritesSection';
import { LastViewedSection } from './LastViewedSection';
import { MostViewSectionAi } from './MostViewSectionAi';
import { MostViewSectionEngineering } from './MostViewSectionEngineering';
import { MostViewSectionFree } from './MostViewSectionFree';
import { MostViewSectionLanguage } from './MostViewSectionLanguage';
import { NewestSection } from './NewestSection';
import { NewestSectionFree } from './NewestSectionFree';
import { WebinarsSection } from './WebinarsSection';

const english = { id: 333106, name: 'زبان انگلیسی', slug: 'english' };
/**
 * The only root of the default tree, so a section for another category finds nothing there.
 */
const languages = { id: 235656, name: 'زبان‌های خارجی', childs: [english] };

/** What the platform answers, beside a list with one card. */
let tree: object[];
/**
 * Spread over the reply after its products: { products: [] } empties the list, while a title or a
 * flag joins the one card.
 */
let cards: object;
/**
 * One entry for each card request, such as 'mostRateProductFree 235656', or with 'all' when no
 * category was sent. Requests for the tree are not noted.
 */
const asked: string[] = [];
globalThis.fetch = jest.fn(async (input) => {
  // The base lets a relative address be parsed; only the path and the query are read.
  const { pathname, searchParams } = new URL(String(input), 'https://platform.test');
  const list = pathname.split('/cards/')[1];
  if (!list) return new Response(JSON.stringify({ data: tree }));
  asked.push(`${list} ${searchParams.get('category_id') ?? 'all'}`);
  return new Response(JSON.stringify({ data: { products: [aCard({ price: 0 })], ...cards } }));
});

const dispatch = jest.fn();
/**
 * Has just two members of a navigation object; the double cast lets it pass for a whole one.
 */
const navigation = { dispatch, isFocused: () => true } as Partial<
  NavigationProp<ParamListBase>
> as NavigationProp<ParamListBase>;

/**
 * Moves the fake clock on by 20 ms and lets promises run meanwhile, inside act so that React has
 * drawn the result.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(20));
const press = async (name: string | RegExp, role: 'tab' | 'button' = 'tab') => {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
};

/**
 * User 3 unless told otherwise; null draws for a guest, and isLoggedIn follows from it.
 */
async function draw(Section: ComponentType, userId: number | null = 3) {
  render(
    <NavigationContext value={navigation}>
      <RequestCacheProvider>
        <AuthContext value={{ ...initialState, isLoggedIn: userId !== null, userId }}>
          <ThemeProvider theme="light">
            <Section />
          </ThemeProvider>
        </AuthContext>
      </RequestCacheProvider>
    </NavigationContext>,
  );
  await settle();
}

/** Where the section's "all" leads. */
async function seeAll() {
  await press(/^همه /, 'button');
  const { name, params } = dispatch.mock.lastCall[0].payload;
  return [name, params];
}
/**
 * The filters are laid over defaultFilter, so a case names only what differs from it.
 */
const search = (sortBy: string | undefined, filters: object) => [
  'Explore',
  { startWithSearch: false, sortBy, filters: { ...defaultFilter, ...filters } },
];

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, as the fake fetch keeps writing to this same array.
  asked.length = 0;
  tree = [languages];
  cards = {};
});

const published = { publishStatus: 'published' };
const paid = { ...published, costType: 'not_free' };
const free = { ...published, costType: 'free' };
const programming = { id: 1049, name: 'برنامه‌نویسی' };

// Each row has a section, the tab to press, the last card request and the target of see-all. The
// AI row asks for 333221 but searches without a category, because only one found in the tree is
// passed on.
test.each([
  [MostViewSection, 'برنامه‌نویسی', 'mostRateProductMonetary 1049', search('most_sold', paid)],
  [MostViewSectionFree, 'زبان', 'mostRateProductFree 235656', search('most_sold', free)],
  [
    NewestSection,
    'برنامه‌نویسی',
    'newProductMonetary 1049',
    search('newest', { ...paid, categories: [programming] }),
  ],
  [
    NewestSectionFree,
    'پایتون',
    'newProductFree 70382',
    search('newest', { ...free, categories: [{ id: 70382, name: 'پایتون' }] }),
  ],
  [
    MostViewSectionEngineering,
    'همه',
    'mostRateProductMonetary 333231',
    search('most_sold', { ...paid, categories: [{ id: 333231, name: 'مهندسی' }] }),
  ],
  [
    MostViewSectionLanguage,
    'همه',
    'mostRateProductMonetary 235656',
    search('most_sold', { ...paid, categories: [{ id: 235656, name: 'زبان‌های خارجی' }] }),
  ],
  // The tree lacks its category.
  [MostViewSectionAi, 'همه', 'mostRateProductMonetary 333221', search('most_sold', paid)],
])('%p under %s', async (Section, tab, request, target) => {
  await draw(Section);
  await press(tab);
  // Only the last request counts, since drawing may already have asked for another tab's list.
  expect(asked.at(-1)).toBe(request);
  expect(await seeAll()).toEqual(target);
});

test.each([
  [LastViewedSection, ['Products', { listType: 'recent' }]],
  [FavoritesSection, search(undefined, published)],
  [WebinarsSection, search(undefined, { ...published, productType: ['webinar'] })],
])('%p shows only with cards', async (Section, target) => {
  await draw(Section);
  expect(await seeAll()).toEqual(target);
  screen.unmount();

  cards = { products: [] };
  // Drawn as user 4, so this is not the same user's list once more.
  await draw(Section, 4);
  expect(screen.toJSON()).toBeNull();
});

test('a guest has no lists of their own', async () => {
  await draw(LastViewedSection, null);
  await draw(FavoritesSection, null);
  // This covers the recommended list too, which is asked for only to learn whether favourites are
  // wanted.
  expect(asked).toEqual([]);
});

test('favourites that the user has switched off are not asked for', async () => {
  cards = { display_favorites: false };
  await draw(FavoritesSection);
  // The single request is the one that brings the flag; a request for userFavoriteProducts would
  // stand after it.
  expect(asked).toEqual(['userRecommendedProducts all']);
});

test('a chosen part that the tree has lost still narrows the cards, not the search', async () => {
  await draw(MostViewSectionLanguage);
  await press('زبان انگلیسی');
  screen.unmount();
  // Drops the replies held so far, so the next draw fetches the changed tree. The chosen tab is
  // kept elsewhere and survives this.
  forgetReplies();

  tree = [{ ...languages, childs: [] }];
  await draw(MostViewSectionLanguage);
  // 333106 comes from the remembered choice. With childs empty no category matches it, so the
  // search covers all paid courses.
  expect(asked.at(-1)).toBe('mostRateProductMonetary 333106');
  expect(await seeAll()).toEqual(search('most_sold', paid));
});

test('the platform names what is to come, and its tabs', async () => {
  // The spaces around the title must be trimmed away; categories maps a tab's name to its id, here
  // 7.
  cards = { title: ' به‌زودی ', categories: { طراحی: 7 } };
  await draw(ComingSection);
  screen.getByText('به‌زودی');

  // Set before the press, so the reply for tab 7 has a blank title and no categories. The title
  // then falls back to the app's own text.
  cards = { title: ' ' };
  fireEvent.press(screen.getByRole('tab', { name: 'طراحی' }));
  // Checked before settle: while the new list is under way, the tabs from the first reply must
  // stay.
  expect(screen.getByRole('tab', { name: 'طراحی' })).toBeSelected();
  await settle();
  screen.getByText('آموزش‌های در حال انتشار');
  // The second reply names no categories, so its tab is gone and a single one is left.
  expect(screen.getAllByRole('tab')).toHaveLength(1);
  expect(asked).toEqual(['waitForPublishProduct all', 'waitForPublishProduct 7']);
  expect(await seeAll()).toEqual(search(undefined, { publishStatus: 'not_published' }));
});
