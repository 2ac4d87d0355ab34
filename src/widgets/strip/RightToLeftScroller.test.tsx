/*
 * Covers both ways in which the native scroller shows a focused item: by measuring and scrolling
 * itself, or by leaving it to `ScrollView` when the items stand in place.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView, StyleSheet, Text } from 'react-native';
import { RightToLeftScroller } from './RightToLeftScroller';
import { Strip } from './Strip';

// Reports a fixed middle instead of a real layout. In a window 750 wide the strip must then scroll
// to 2000 - 375 = 1625.
jest.mock('./measureMiddle', () => ({
  measureMiddle: (_track: unknown, _item: unknown, tell: (middle: number) => void) => tell(2000),
}));

test('on a phone a strip itself shows what a key brings the focus to', () => {
  render(
    <RightToLeftScroller>
      <Text>card</Text>
    </RightToLeftScroller>,
  );
  const strip = screen.UNSAFE_getByType(ScrollView);
  expect(strip.props.scrollsChildToFocus).toBe(false);

  fireEvent(screen.getByText('card'), 'focus', {});
  expect(strip.instance.scrollTo).toHaveBeenCalledWith({
    x: 2000 - Dimensions.get('window').width / 2,
  });
});

test('on a phone the cards of a strip stand in the order in which they are read', () => {
  render(
    <Strip
      items={['first', 'second']}
      itemWidth={100}
      height={200}
      renderItem={(item) => <Text>{item}</Text>}
    />,
  );
  // Climbs from the text to the view that positions its slot, where `left` is the index times
  // `itemWidth`: 0 × 100 and 1 × 100. A further wrapper in `Strip` would break this climb.
  const places = ['first', 'second'].map(
    (item) => StyleSheet.flatten(screen.getByText(item).parent?.parent?.props.style).left,
  );
  expect(places).toEqual([0, 100]);
  expect(screen.UNSAFE_getByType(ScrollView).props.scrollsChildToFocus).toBe(true);
});
