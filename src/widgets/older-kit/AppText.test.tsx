/*
 * Renders `AppText` under the light theme and checks the style that reaches the drawn text, above
 * all which font face a variant, weight and digit setting lead to.
 */
import { render, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'design-system';
import { AppText, type AppTextProps } from './AppText';

// Only the listed properties are compared. Weight 500 stays on the regular Shabnam face but has a
// medium one in IRANYekanX. An explicit weight also overrides a variant that is bold by itself,
// and `textAlign` inside `style` loses to the prop's default.
test.each<[AppTextProps, object]>([
  [{}, { fontFamily: 'shabnam', fontSize: 14, lineHeight: 20, textAlign: 'right' }],
  [{ fontWeight: 'bold' }, { fontFamily: 'shabnam_bold' }],
  [{ variant: 'H1' }, { fontFamily: 'shabnam_bold' }],
  [{ fontWeight: 500 }, { fontFamily: 'shabnam' }],
  [{ variant: 'Caption01Yekan', fontWeight: '700' }, { fontFamily: 'IRANYekanX-Bold' }],
  [{ variant: 'Caption01Yekan', fontWeight: 500 }, { fontFamily: 'IRANYekanX-Medium' }],
  [{ variant: 'Caption02Yekan', fontWeight: 'normal' }, { fontFamily: 'IRANYekanX-Regular' }],
  [{ variant: 'Caption02Yekan' }, { fontFamily: 'IRANYekanX-Bold' }],
  [{ forcePersianNumbers: true }, { fontFamily: 'Shabnam-FD' }],
  [{ forcePersianNumbers: true, fontWeight: '700' }, { fontFamily: 'Shabnam-FD_bold' }],
  [{ color: 'onBackground' }, { color: '#3F3F46' }],
  [{ color: '#fff' }, { color: '#fff' }],
  [
    { color: 'title', style: { color: 'red', textAlign: 'center' } },
    { color: 'red', textAlign: 'right' },
  ],
  [{ textAlign: 'center' }, { textAlign: 'center' }],
])('%j is drawn as %j', (props, style) => {
  render(<AppText {...props}>متن</AppText>, {
    wrapper: ({ children }) => <ThemeProvider theme="light">{children}</ThemeProvider>,
  });
  expect(screen.getByText('متن')).toHaveStyle(style);
});
