/*
 * Pins down how texts are looked up, filled with values and drawn with marked stretches.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { MarkedText } from './MarkedText';
import { findText, t } from './t';

test('a text is found by its key, through its sub-group', () => {
  expect(t('common.retry')).toBe('تلاش دوباره');
  expect(t('course.status.planning')).toBe('برنامه‌ریزی اولیه');
});

test('no key, as for a field without an error, gives an empty text', () => {
  expect(t(undefined)).toBe('');
});

// The first two keys lead nowhere. The third names a group and the fourth an inherited function,
// so a lookup must check that what it found is a string.
test.each(['course.status.unknown', 'nowhere.at.all', 'course.status', 'course.constructor'])(
  'there is no text at %s',
  (key) => expect(findText(key)).toBeUndefined(),
);

test('values are inserted as they are', () => {
  expect(t('course.chaptersAndLessons', { chapters: 3, lessons: '۱۲' })).toBe(
    'شامل 3 فصل و ۱۲ درس',
  );
  // The value holds "$&", which a replacement string would expand but a replacer function leaves
  // alone. Its {{n}} stays too, because inserted text isn't searched again.
  expect(t('access.interviewCategoryTitle', { category: 'C/C++ & $& {{n}}' })).toBe(
    'سوالات C/C++ & $& {{n}}',
  );
});

test('marked stretches are drawn by their element, and a value opens none', () => {
  render(
    <Text testID="line">
      <MarkedText
        textKey="festival.amazing_second_line"
        values={{ count: '<bold>۷</bold>', price: '۹۹ هزار تومان' }}
        elements={{ bold: (stretch) => <Text testID="bold">{stretch}</Text> }}
      />
    </Text>,
  );

  expect(screen.getByTestId('line')).toHaveTextContent(
    '<bold>۷</bold> آموزش از سوروندا، تنها با ۹۹ هزار تومان!',
  );
  // The line's text alone can't prove the order of steps. Were the values inserted before the
  // split, the first stretch would be "<bold>۷" with a stray "</bold>" behind it, and the line
  // would still read the same.
  expect(screen.getAllByTestId('bold').map((bold) => bold.props.children)).toEqual([
    '<bold>۷</bold>',
    '۹۹ هزار تومان',
  ]);
});
