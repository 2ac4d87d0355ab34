/*
 * Checks how TopTabLayout picks its current tab while pages scroll, by sending it presses, touches
 * and scroll offsets by hand.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'design-system';
import { TopTabLayout } from './TopTabLayout';

const WIDTH = 400;
const screens = ['one', 'two', 'three'].map((name) => ({ key: name, name, component: null }));

test('on the way to a chosen page its tab stays the current one; a finger may lead elsewhere', () => {
  render(<TopTabLayout screens={screens} />, {
    wrapper: ({ children }) => <ThemeProvider theme="light">{children}</ThemeProvider>,
  });
  const layout = { width: WIDTH, height: 600 };
  // No real layout happens in a test, and the pages are mounted only once a width is known, so
  // this must come before they are looked up.
  fireEvent(screen.getByTestId('room'), 'layout', { nativeEvent: { layout } });
  const pages = screen.getByTestId('pages');
  const scrollTo = (x: number) =>
    fireEvent.scroll(pages, { nativeEvent: { contentOffset: { x, y: 0 } } });
  const current = () => screen.getByRole('tab', { selected: true });

  fireEvent.press(screen.getByText('three'));
  // Offsets run backwards: 799 is almost page "one", 400 is "two" and 0 is "three". The first two
  // must not take the mark from the pressed tab.
  for (const x of [2 * WIDTH - 1, WIDTH, 0]) {
    scrollTo(x);
    expect(current()).toHaveTextContent('three');
  }

  fireEvent.press(screen.getByText('one'));
  // The touch drops the pressed goal, so the stop at 400 counts as "two".
  fireEvent(pages, 'touchStart');
  scrollTo(WIDTH);
  expect(current()).toHaveTextContent('two');
});
