/*
 * Renders the input inside a light theme and checks what a user would notice: which messages
 * appear, when the placeholder gives way, and where the cursor lands after the owner changes the
 * text. Fields are found by their label, which the input also hands on as the accessible name.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from '../theme/theme';
import { AppInput, type AppInputProps } from './AppInput';

const show = (props: AppInputProps) =>
  render(
    <ThemeProvider theme="light">
      <AppInput label="name" {...props} />
    </ThemeProvider>,
  );

test.each([
  ['an error', { errorMessage: 'too short' }, ['too short']],
  ['a success', { successMessage: 'free' }, ['free']],
  ['an error and a success', { errorMessage: 'too short', successMessage: 'free' }, ['too short']],
  ['an error and help', { errorMessage: 'too short', helpText: 'help' }, ['too short', 'help']],
  [
    'nothing of a disabled field but help',
    { errorMessage: 'too short', helpText: 'help', disabled: true },
    ['help'],
  ],
])('the messages tell %s', (_, props, expected) => {
  show(props);
  // The filter keeps the order of this list, so the expected texts must be written in the same
  // order.
  const shown = ['too short', 'free', 'help'].filter((text) => screen.queryByText(text));
  expect(shown).toEqual(expected);
});

test('the placeholder stands in an empty field that has no focus', () => {
  const onChangeText = jest.fn();
  show({ placeholder: 'your name', onChangeText });
  const field = screen.getByLabelText('name');

  fireEvent(field, 'focus');
  expect(screen.queryByText('your name')).toBeNull();
  fireEvent(field, 'blur');
  expect(screen.queryByText('your name')).not.toBeNull();

  fireEvent.changeText(field, 'Mina');
  expect(screen.queryByText('your name')).toBeNull();
  expect(onChangeText).toHaveBeenCalledWith('Mina');
});

// The first case counts from the end: four characters follow place 6, and 10 - 4 gives 6. In the
// second the value still starts with `09127`, so place 5 stays; counting from the end would give
// 11 - 7 = 4.
test.each([
  ['after separators have come', '1,0002,000', 6, '10,002,000', 6],
  ['where one letter too many is cut off', '091272345678', 5, '09127234567', 5],
])(
  'on a phone the cursor stays between the same letters %s',
  async (_, text, end, value, expected) => {
    const setSelection = jest.fn();
    show({ value, onChangeText: () => {} });
    fireEvent(screen.getByLabelText('name'), 'change', {
      nativeEvent: { text, selection: { start: end, end } },
      currentTarget: { setSelection },
    });
    // The cursor is moved in a microtask after the change, so that has to run before the check.
    await act(async () => {});
    expect(setSelection).toHaveBeenCalledWith(expected, expected);
  },
);
