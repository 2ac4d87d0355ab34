import { FlashList } from '@shopify/flash-list';
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useHomescreen } from './useHomescreen';

const DRAWN_AHEAD = 250;

export function HomeScreen() {
  const { authScope, orderedSections } = useHomescreen();
  const styles = useStyledTheme(createHomeScreenStyles);

  return (
    <View style={styles.wrapper}>
      {orderedSections && (
        <FlashList
          // Another user's sections start anew.
          key={authScope}
          data={orderedSections}
          keyExtractor={({ key }) => key}
          getItemType={({ key }) => key}
          renderItem={({ item: { Section } }) => <Section />}
          drawDistance={DRAWN_AHEAD}
          showsVerticalScrollIndicator={false}
        />
      )}
    </View>
  );
}

const createHomeScreenStyles = ({ color }: Theme) =>
  StyleSheet.create({ wrapper: { flex: 1, backgroundColor: color.bg.primary } });
