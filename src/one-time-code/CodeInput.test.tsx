/*
 * Checks what the code field keeps of typed or pasted text, where a press on a filled cell
 * continues, and which number is picked from a message.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'design-system';
import { useState } from 'react';
import { CodeInput } from './CodeInput';
import { findCode } from './findCode';

let code = '';

/**
 * Feeds each change back as the value, as a parent would, and copies it to the outer variable for
 * the assertions.
 */
function Form({ start }: { start: string }) {
  const [value, setValue] = useState(start);
  code = value;
  return (
    <ThemeProvider theme="light">
      <CodeInput value={value} cells={5} onChangeText={setValue} />
    </ThemeProvider>
  );
}

const field = () => screen.getByLabelText('کد تأیید را وارد کنید');

// Persian digits are converted and cut to the five cells; Arabic ones are dropped, so the last
// case keeps only its 6.
test.each([
  ['1a2-3', '123'],
  ['۱۲۳۴۵۶', '12345'],
  ['٤٥6', '6'],
])('of the pasted "%s" the digits stay', (text, expected) => {
  render(<Form start="" />);
  fireEvent.changeText(field(), text);
  expect(code).toBe(expected);
});

test.each([
  ['12345', '3', '12'],
  ['12345', '1', ''],
])('in %s, a press on the cell of %s goes on from there', (start, digit, expected) => {
  render(<Form start={start} />);
  // Cells show Persian digits and are hidden from accessibility, hence the lookup by index and the
  // option.
  fireEvent.press(screen.getByText('۰۱۲۳۴۵'[Number(digit)] ?? '', { includeHiddenElements: true }));
  expect(code).toBe(expected);
});

test.each([
  ['کد ورود به سوروندا: 12345\nFA+9qCX9VSu', '12345'],
  ['کد شما ۱۲۳۴۵ تا ۲ دقیقه معتبر است.', '12345'],
  ['Timeout Error.', undefined],
])('the code in "%s"', (message, expected) => {
  expect(findCode(message)).toBe(expected);
});
