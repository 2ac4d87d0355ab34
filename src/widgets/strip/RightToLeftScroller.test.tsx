import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView, Text } from 'react-native';
import { RightToLeftScroller } from './RightToLeftScroller';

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
