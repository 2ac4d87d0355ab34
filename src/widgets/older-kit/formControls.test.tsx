/*
 * Drives the form controls as a user would and checks what comes out: where a placeholder stands,
 * which text is reported, what a button is called. The renders go through `wrapper`, because the
 * controls take their look from the theme, and a `rerender` keeps that wrapper. Table rows run one
 * body over several fields, so the older and the newer kit are held to the same behaviour.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { AppInput, ThemeProvider } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { DelayedSearchInput } from '../DelayedSearchInput';
import { MobileField } from '../MobileField';
import { SearchInput } from '../SearchInput';
import { AppCheckBox } from './AppCheckBox';
import { Input, type InputProps } from './Input';
import { Select } from './Select';

const wrapper = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme="light">{children}</ThemeProvider>
);

const field = () => screen.getByTestId('textInput');

/**
 * Reads the state off the drawn transform: a floating placeholder is moved by -12 and -23, one at
 * rest by 0 and 0, so a minus sign tells them apart. Hidden elements are included because an empty
 * field without a label hides its placeholder from screen readers, and the query would otherwise
 * miss it.
 */
function placeholder(): 'at rest' | 'floating' | 'hidden' {
  const box = screen.queryByTestId('placeholder', { includeHiddenElements: true });
  if (!box) return 'hidden';
  const { transform } = StyleSheet.flatten(box.props.style);
  return JSON.stringify(transform).includes('-') ? 'floating' : 'at rest';
}

const show = (props: InputProps) => render(<Input placeholder="نام" {...props} />, { wrapper });

describe('the placeholder of a field', () => {
  test.each([
    ['outlined', 'floating', 'floating'],
    ['flat', 'at rest', 'hidden'],
  ] as const)('%s: focused, typed into, emptied and left', (mode, onFocus, withText) => {
    show({ mode });
    expect(placeholder()).toBe('at rest');

    fireEvent(field(), 'focus');
    expect(placeholder()).toBe(onFocus);

    fireEvent.changeText(field(), 'س');
    expect(placeholder()).toBe(withText);

    // Emptied before it is left, since an outlined field that still holds text would keep its
    // placeholder floating after the blur.
    fireEvent.changeText(field(), '');
    fireEvent(field(), 'blur');
    expect(placeholder()).toBe('at rest');
  });

  test('follows texts that the owner sets', () => {
    const { rerender } = show({ mode: 'outlined', value: 'سارا' });
    expect(placeholder()).toBe('floating');
    // An empty string is still a value, so it counts as no text and does not fall back to the
    // default.
    rerender(<Input placeholder="نام" mode="outlined" value="" />);
    expect(placeholder()).toBe('at rest');

    // The field started without a default, so this one counts as a new start and its text lifts
    // the placeholder.
    rerender(<Input placeholder="نام" mode="outlined" defaultValue="سارا" />);
    expect(placeholder()).toBe('floating');
  });

  test.each([
    ['older', Input],
    ['newer', AppInput],
  ])('in the %s kit: not heard beside the name of an empty one', (_, Field) => {
    render(<Field placeholder="نام" />, { wrapper });
    // The name has to come from the field itself; the text query skips hidden elements, so it
    // finds nothing when the placeholder is silenced.
    expect(screen.getByLabelText('نام')).toBeTruthy();
    expect(screen.queryByText('نام')).toBeNull();
  });
});

// The codes and the search mix Persian and Arabic digits, and both must come out as Latin ones. A
// name keeps its digits as typed, and a mobile number trades its country code for a 0 and loses
// its spaces.
test.each([
  ['a coupon', 'OFF۱٠', 'OFF10', Input, { isCode: true }],
  ['a coupon of the newer kit', 'OFF۱٠', 'OFF10', AppInput, { isCode: true }],
  ['a name', 'مینا ۲', 'مینا ۲', AppInput, {}],
  ['a mobile number', '+۹۸ ۹۱۲ ۱۲۳ ۴۵۶۷', '09121234567', MobileField, {}],
  ['a search', ' ۱٢ ', '12', DelayedSearchInput, {}],
  ['blanks', '  ', '', DelayedSearchInput, {}],
])('%s typed as "%s"', (_, typed, expected, Field, props) => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  // One mock takes both callbacks, so the same check fits fields that report through either.
  render(<Field placeholder="اینجا" onChangeText={onChange} onSearch={onChange} {...props} />, {
    wrapper,
  });
  fireEvent.changeText(screen.getByLabelText('اینجا'), typed);
  // A delayed search reports only after its timer, so the timers must run before the calls are
  // compared.
  act(() => jest.runAllTimers());
  // Comparing the whole list of calls also proves that the text was reported just once.
  expect(onChange.mock.calls).toEqual([[expected]]);
  jest.useRealTimers();
});

test('a check box reports the opposite of what it shows, unless it is disabled', async () => {
  const onChange = jest.fn();
  const { rerender } = render(<AppCheckBox title="گواهینامه" checked onChange={onChange} />, {
    wrapper,
  });
  await userEvent.press(screen.getByRole('checkbox'));
  expect(onChange.mock.calls).toEqual([[false]]);

  rerender(<AppCheckBox title="گواهینامه" disabled onChange={onChange} />);
  await userEvent.press(screen.getByRole('checkbox'));
  // Still the one call from before: the press on the disabled box added none.
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('a search box can be emptied while it holds text and no search runs', async () => {
  const onChangeText = jest.fn();
  const box = (props: object) => <SearchInput onChangeText={onChangeText} {...props} />;
  const { rerender } = render(box({}), { wrapper });
  expect(screen.queryByRole('button')).toBeNull();

  // Text alone is not enough: while a search runs, the button stays away.
  rerender(box({ value: 'پایتون', loading: true }));
  expect(screen.queryByRole('button')).toBeNull();

  rerender(box({ value: 'پایتون' }));
  await userEvent.press(screen.getByRole('button'));
  expect(onChangeText).toHaveBeenCalledWith('');
});

// 0 and -1 read as no choice and give the placeholder, whereas the unknown id 7 leaves the name
// empty after the colon.
test.each([
  ['nothing', undefined, 'انتخاب کنید'],
  ['zero', 0, 'انتخاب کنید'],
  ['minus one', -1, 'انتخاب کنید'],
  ['an item', 2, 'زیاد'],
  ['an unknown item', 7, ''],
])('a select box with %s chosen', (_, value, expected) => {
  const data = [
    { id: 1, title: 'کم' },
    { id: 2, title: 'زیاد' },
  ];
  render(<Select label="اولویت" placeholder="انتخاب کنید" data={data} value={value} />, {
    wrapper,
  });
  expect(screen.getByRole('button').props.accessibilityLabel).toBe(`اولویت: ${expected}`);
});
