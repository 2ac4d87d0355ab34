/*
 * Checks that HomeSectionList wraps its whole header in one view, using an empty view and a text
 * as the header.
 */
import { render, screen, within } from '@testing-library/react-native';
import { ScrollView, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { HomeSectionList } from './HomeSectionList';

test('what a phone holds in its place at the top begins with the banners, also before they have come', () => {
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <HomeSectionList
        header={
          <>
            <View />
            <Text>categories</Text>
          </>
        }
        sections={[]}
        onScroll={() => {}}
      />
    </SafeAreaInsetsContext>,
  );
  // The second view found must contain the text. Without the wrapper it would be the header's own
  // empty view, and getByText would throw.
  const [, held] = screen.UNSAFE_getByType(ScrollView).findAllByType(View);
  if (held) within(held).getByText('categories');
  expect(held).toBeDefined();
});
