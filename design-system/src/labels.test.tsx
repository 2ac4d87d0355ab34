/*
 * Checks that cards fall back to their built-in Persian words when a label is not given, and that
 * `labelsOf` tells a missing label from an empty one.
 */
import { render, screen } from '@testing-library/react-native';
import { HowToLearnCard } from './display-card/HowToLearnCard';
import { InstructorCard } from './display-card/InstructorCard';
import { labelsOf } from './labels';
import { ProductCardGrid } from './product-card/ProductCardGrid';
import { ProductCardList } from './product-card/ProductCardList';
import { ThemeProvider } from './theme/theme';

/**
 * The key is present in `labels` with the value undefined. A plain spread over the defaults would
 * let it erase the word, which these cases would catch.
 */
const none = undefined;
const path = { slug: 'a', title: '', imageUrl: '' };

test.each([
  ['مشاهده آموزش‌ها', <HowToLearnCard key="" data={path} labels={{ showAllButton: none }} />],
  [/تعداد آموزش/, <InstructorCard key="" coursesCount={3} labels={{ coursesCount: none }} />],
  ['شگفتی', <ProductCardGrid key="" variant="festival" labels={{ festival: none }} />],
  ['گواهینامه', <ProductCardList key="" hasCertificate labels={{ certificate: none }} />],
  ['رایگان', <ProductCardList key="" variant="free" labels={{ free: none }} />],
])('a card says %s where it is given no other word', (word, card) => {
  render(card, {
    wrapper: ({ children }) => <ThemeProvider theme="light">{children}</ThemeProvider>,
  });
  expect(screen.getByText(word)).toBeVisible();
});

test('an empty label is a word, too', () => {
  // `null` falls back to the default `b` and the absent `three` to `c`, but `''` is kept, so a
  // caller can blank a label on purpose.
  expect(labelsOf({ one: 'a', two: 'b', three: 'c' }, { one: '', two: null })).toEqual({
    one: '',
    two: 'b',
    three: 'c',
  });
});
