import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { ThemeProvider } from 'design-system';
import type { ComponentProps } from 'react';
import { ScrollView, View } from 'react-native';
import { AuthContext, initialState } from '#/core/auth/useAuth';
import type { ProductCard } from '#/core/records/ProductCard';
import { aCard } from '../cards/aCard';
import { ProductSectionList } from './ProductSectionList';

const courses = Array.from({ length: 40 }, (_, id) => aCard({ id, title: `course ${id}` }));
const navigation = {} as NavigationProp<ParamListBase>;

globalThis.fetch = jest.fn(async () => new Response('{"status":true}'));

const bookmarkOf = (title: string) => {
  const titles = screen.getAllByText(/^course/).map(({ props }) => props.children);
  const bookmark = screen.getAllByLabelText('علاقه‌مندی‌ها')[titles.indexOf(title)];
  if (!bookmark) throw new Error(`${title} is not drawn`);
  return bookmark;
};
const glyphOf = (title: string) =>
  within(bookmarkOf(title)).getByText(/./, { includeHiddenElements: true }).props.children;

const scrollTo = (x: number) =>
  act(async () =>
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: { contentOffset: { x, y: 0 } },
    }),
  );

const show = (
  listItems: ProductCard[],
  props?: Partial<ComponentProps<typeof ProductSectionList>>,
) =>
  render(
    <NavigationContext value={navigation}>
      <AuthContext value={{ ...initialState, isLoggedIn: true, userId: 3 }}>
        <ThemeProvider theme="light">
          <ProductSectionList title="" listItems={listItems} {...props} />
        </ThemeProvider>
      </AuthContext>
    </NavigationContext>,
  );

test('a course that has only a short title is shown', () => {
  show([aCard({ title: undefined, title_short: 'short' })]);
  screen.getByText('short');
});

test('a bookmark stays with its course while cards are recycled', async () => {
  show(courses);
  const empty = glyphOf('course 1');
  await act(async () => fireEvent.press(bookmarkOf('course 0')));
  const filled = glyphOf('course 0');
  expect(filled).not.toBe(empty);

  await scrollTo(20 * 196);
  expect(screen.queryByText('course 0')).toBeNull();
  for (const { title } of courses.slice(18, 27)) expect(glyphOf(String(title))).toBe(empty);

  await scrollTo(0);
  expect(glyphOf('course 0')).toBe(filled);
});

test('a section that still looks for a card asks for more while it can be seen', () => {
  jest.useFakeTimers();
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const onLoadMore = jest.fn();
  show([], { isLoading: true, isSeeking: true, onLoadMore });
  const section = screen.UNSAFE_getAllByType(View)[0]?.instance;
  let top = 5000;
  section.measureInWindow = (tell: (...place: number[]) => void) => tell(0, top, 390, 350);

  pass(5000);
  expect(onLoadMore).not.toHaveBeenCalled();
  top = 300;
  pass(5000);
  const askedCount = onLoadMore.mock.calls.length;
  expect(askedCount).toBeGreaterThan(1);
  top = -400;
  pass(5000);
  expect(onLoadMore).toHaveBeenCalledTimes(askedCount);
});
