/*
 * Draws a real icon under the light theme and inspects its flattened style, so colour lookup and
 * style order are tested together.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { lightTheme, ThemeProvider } from '../theme/theme';
import Icon, { type IconProps } from './Icon';
import { characterOf } from './selection';

function drawnStyle(props: Omit<IconProps, 'name'>) {
  render(<Icon name="Home" {...props} />, {
    wrapper: ({ children }) => <ThemeProvider theme="light">{children}</ThemeProvider>,
  });
  // The glyph is `aria-hidden`, so the query would skip it without this option.
  const glyph = screen.getByText(characterOf('Home'), { includeHiddenElements: true });
  return StyleSheet.flatten(glyph.props.style);
}

const { icon, text } = lightTheme.color;

// Icon roles are looked up before text roles, and a string that is neither, such as `#202123`, is
// used as the colour itself.
test.each([
  ['', icon.primary],
  ['onDangerLight', icon.onDangerLight],
  ['placeholder', text.placeholder],
  ['#202123', '#202123'],
])('the colour "%s" draws in %s', (color, drawn) => {
  expect(drawnStyle({ color }).color).toBe(drawn);
});

test('a style may change the size and the colour, never the font or the line', () => {
  const style = { fontSize: 30, color: 'red', fontFamily: 'serif', lineHeight: 50 };
  // The line height follows `size`, 16, and not the style's font size of 30.
  expect(drawnStyle({ size: 16, style })).toMatchObject({
    fontSize: 30,
    color: 'red',
    fontFamily: 'Sorvenda',
    lineHeight: 16,
  });
});
