import { render, screen } from '@testing-library/react-native';
import { HtmlText } from './HtmlText';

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
  ['a name that ends with signs', '<p>زبان <b>C++</b> و C#</p>', ['زبان C++\u200E و C#\u200E']],
])('%s', (_, html, expected) => {
  render(
    <HtmlText html={html} styles={{ text: {}, marker: {}, tags: {} }} onLinkPress={() => {}} />,
  );
  for (const text of expected) expect(screen.getByText(text, { exact: false })).toBeTruthy();
});
