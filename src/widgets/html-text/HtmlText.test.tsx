/*
 * Renders whole fragments and looks at what a reader meets: the drawn text with its invisible
 * direction marks, the numbers of lists, and the address that a tap opens. Opening is mocked, so a
 * link ends in a recorded call.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { openUrl } from '#/platform/openUrl';
import { HtmlText } from './HtmlText';

jest.mock('#/platform/openUrl', () => ({ openUrl: jest.fn(async () => {}) }));

const styles = { text: {}, marker: {}, tags: {} };

// The code with a bold word is two runs but gets one pair of marks; the code with a line break
// gets a pair on each line.
test.each([
  [
    'a list that goes on after a picture',
    '<ol start="3"><li>سوم</li><li>چهارم</li></ol>',
    ['3.', '4.'],
  ],
  [
    'a Persian word in a piece of code',
    '<p>با <code><b>print</b>("سلام")</code> آغاز کنید</p>',
    ['با \u2066print("سلام")\u2069 آغاز کنید'],
  ],
  [
    'a piece of code in two lines',
    '<p><code>x = 1<br>"سلام"</code></p>',
    ['\u2066x = 1\u2069\n\u200F\u2066"سلام"\u2069'],
  ],
  ['a name that ends with signs', '<p>زبان <b>C++</b> و C#</p>', ['زبان C++\u200E و C#\u200E']],
])('%s', (_, html, expected) => {
  render(<HtmlText html={html} styles={styles} />);
  // Not exact, because direction marks stand before the numbers and at the start of each line.
  for (const text of expected) expect(screen.getByText(text, { exact: false })).toBeTruthy();
});

test('a text of many screens comes whole, and its list counts on', () => {
  // In the count of `useTextSoFar` an item takes 106 to 108, and the list about 43,000 against
  // parts of 3000, so its end shows only once the later parts are drawn.
  const items = Array.from({ length: 400 }, (_, index) => `<li>نکته ${index + 1}</li>`);
  render(<HtmlText html={`<div><ol>${items.join('')}</ol></div><p>پایان</p>`} styles={styles} />);
  for (const text of ['400.', 'نکته 400', 'پایان']) {
    expect(screen.getByText(text, { exact: false })).toBeTruthy();
  }
});

// Where nothing may open, the element must still have the role of a link, or the press would find
// nothing.
test.each([
  ['https://example.com/a', 'https://example.com/a'],
  ['tel:02112345678', 'tel:02112345678'],
  [' /courses/python', 'https://sorvenda.org/courses/python'],
  ['//example.com', 'https://example.com'],
  ['javascript:alert(1)', undefined],
  ['intent:#Intent;package=org.sorvenda;end', undefined],
  ['file:///data/data/org.sorvenda/files', undefined],
  ['sorvenda://payment/1', undefined],
  ['#chapter-2', undefined],
])('a link to %j opens %j', (address, opened) => {
  jest.mocked(openUrl).mockClear();
  render(<HtmlText html={`<p>متن <a href="${address}">پیوند</a></p>`} styles={styles} />);
  fireEvent.press(screen.getByRole('link'));
  expect(jest.mocked(openUrl).mock.calls).toEqual(opened ? [[opened]] : []);
});
