/*
 * Follows one mounted image through failure, a change of source and a retry, reading the source
 * handed to `expo-image` at each step.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { ThemeProvider } from '../theme/theme';
import { AppImage } from './AppImage';
import { retryPictures } from './pictureRetries';

const good = { uri: 'https://a.ir/good.png' };
const bad = { uri: 'https://a.ir/bad.png' };
const placeholder = 7;

test('a placeholder stands in for a failed picture until there is another, or a connection again', () => {
  const onError = jest.fn();
  const picture = (source: { uri: string }) => (
    <ThemeProvider theme="light">
      <AppImage source={source} placeholder={placeholder} onError={onError} />
    </ThemeProvider>
  );
  const { rerender } = render(picture(bad));
  // A function, so that each check reads the props of the latest render.
  const image = () => screen.UNSAFE_getByType(Image);

  fireEvent(image(), 'error');
  expect(image().props.source).toBe(placeholder);
  expect(onError).toHaveBeenCalledTimes(1);

  rerender(picture(good));
  expect(image().props.source).toBe(good);
  // A change of address alone clears the failure: the bad picture is tried again without
  // `retryPictures`.
  rerender(picture(bad));
  expect(image().props.source).toBe(bad);

  fireEvent(image(), 'error');
  // Here the source stays the same, so only the retry can bring it back.
  act(retryPictures);
  expect(image().props.source).toBe(bad);
});
