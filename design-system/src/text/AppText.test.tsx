/*
 * Renders `AppText` with different props and checks which of its style sources wins: the variant,
 * the caller's `style` or a prop of its own.
 */
import { render, screen } from '@testing-library/react-native';
import { ThemeProvider } from '../theme/theme';
import { AppText, type AppTextProps } from './AppText';

// The expected styles are partial: `toHaveStyle` ignores what a row leaves out. With `fontSize:
// 20` against 8 in `style` the prop wins, while the line height stays the 28 of `Body_md`.
test.each<[AppTextProps, object]>([
  [{}, { fontFamily: 'iran_yekan_x_regular_fa', lineHeight: 28, textAlign: 'right' }],
  [{ forcePersianNumbers: false }, { fontFamily: 'iran_yekan_x_regular' }],
  [{ style: { textAlign: 'center' } }, { textAlign: 'right' }],
  [
    { fontSize: 20, style: { fontSize: 8 } },
    { fontSize: 20, lineHeight: 28 },
  ],
  [{ fontWeight: 'bold' }, { fontFamily: 'iran_yekan_x_demibold_fa', fontWeight: 600 }],
  [{ style: { fontWeight: '700' } }, { fontFamily: 'iran_yekan_x_demibold_fa', fontWeight: 600 }],
])('%j is drawn as %j', (props, style) => {
  render(<AppText {...props}>متن</AppText>, {
    wrapper: ({ children }) => <ThemeProvider theme="light">{children}</ThemeProvider>,
  });
  expect(screen.getByText('متن')).toHaveStyle(style);
});
