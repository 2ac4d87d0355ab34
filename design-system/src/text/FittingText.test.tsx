/*
 * Checks through a real button when a label may shrink and when it returns to full size. No text
 * is laid out in a test, so `layOut` plays the phone's part and reports the line that would have
 * been drawn.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { AppButton } from '../button/AppButton';
import { ThemeProvider } from '../theme/theme';

const show = (title: string) => (
  <ThemeProvider theme="light">
    <AppButton title={title} />
  </ThemeProvider>
);
const label = () => screen.getByTestId('content').props;
const layOut = (text: string) =>
  fireEvent(screen.getByTestId('content'), 'textLayout', { nativeEvent: { lines: [{ text }] } });

test('a label shrinks only while it is too long for its line', () => {
  const { rerender } = render(show('پرداخت'));
  layOut('پرداخت');
  expect(label().adjustsFontSizeToFit).toBe(false);

  // The ellipsis in the reported line is what counts as cut; the characters after it must not hide
  // it.
  rerender(show('پرداخت و تأیید نهایی'));
  layOut('پرداخت و…\uFEFF\uFEFF');
  expect(label().adjustsFontSizeToFit).toBe(true);
  expect(StyleSheet.flatten(label().style).lineHeight).toBeUndefined();

  // No layout is reported here: the new text alone no longer matches the one remembered as cut.
  rerender(show('پرداخت'));
  expect(label().adjustsFontSizeToFit).toBe(false);
});

test('letters follow the size that the system asks for while the page stands', () => {
  render(show('پرداخت'));
  const window = Dimensions.get('window');
  const fontSize = () => StyleSheet.flatten(label().style).fontSize;
  expect(fontSize()).toBe(12);

  // 12 × 1.25 = 15, still below the limit of 1.3. A cut at 15 must not count once the letters are
  // back at 12.
  act(() => Dimensions.set({ window: { ...window, fontScale: 1.25 } }));
  expect(fontSize()).toBe(15);
  layOut('پردا…');
  expect(label().adjustsFontSizeToFit).toBe(true);

  act(() => Dimensions.set({ window }));
  expect(fontSize()).toBe(12);
  expect(label().adjustsFontSizeToFit).toBe(false);
});
