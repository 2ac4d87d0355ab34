/*
 * Checks when a course text starts folded. Nothing is laid out under Jest, so the tests report
 * heights themselves.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'design-system';
import { CourseHtmlRenderer } from './CourseHtmlRenderer';

/**
 * The text has no layout handler of its own; the event climbs to the nearest parent that has one.
 */
function showText(height: number) {
  const text = screen.getByText('متن', { exact: false });
  fireEvent(text, 'layout', { nativeEvent: { layout: { height } } });
}
const more = () => screen.queryByText('بیشتر');

const renderContent = (content?: string) =>
  render(
    <ThemeProvider theme="light">
      <CourseHtmlRenderer title="عنوان" content={content} />
    </ThemeProvider>,
  );

test('a text is folded when it is first measured higher than 340, until it is opened', () => {
  renderContent('<p>متن</p>');
  showText(341);
  fireEvent.press(screen.getByText('بیشتر'));
  expect(more()).toBeNull();
});

// 340 is not above the limit, so the text opens, and the later 900 is ignored because only the
// first measurement decides.
test('a text that fits stays open when its pictures make it longer', () => {
  renderContent('<p>متن</p>');
  showText(340);
  showText(900);
  expect(more()).toBeNull();
});

test('without a text there is no title', () => {
  renderContent('');
  expect(screen.toJSON()).toBeNull();
});
