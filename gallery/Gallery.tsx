import { AppText, type Theme, type ThemeName, ThemeProvider, useStyledTheme } from 'design-system';
import { fonts } from 'design-system/fonts';
import { useFonts } from 'expo-font';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { type SectionName, sections } from './sections';

const address = new URLSearchParams(window.location.search);
const sectionNames = Object.keys(sections) as SectionName[];

/** Every component of the design system and the shared widgets, live, in both themes. */
export function Gallery() {
  const [areFontsLoaded] = useFonts(fonts);
  const [theme, setTheme] = useState<ThemeName>(address.get('theme') === 'dark' ? 'dark' : 'light');
  const [shown, setShown] = useState(
    sectionNames.find((name) => name === address.get('section')) ?? 'Text',
  );

  if (!areFontsLoaded) return null;
  return (
    <ThemeProvider theme={theme}>
      <Page
        shown={shown}
        onShow={setShown}
        onSwitchTheme={() => setTheme(theme === 'light' ? 'dark' : 'light')}
      />
    </ThemeProvider>
  );
}

interface PageProps {
  shown: SectionName;
  onShow: (section: SectionName) => void;
  onSwitchTheme: () => void;
}

function Page({ shown, onShow, onSwitchTheme }: PageProps) {
  const styles = useStyledTheme(createPageStyles);
  const Section = sections[shown];

  return (
    <View style={styles.page}>
      <View style={styles.menu}>
        <Pressable onPress={onSwitchTheme}>
          <AppText color="accent">◐</AppText>
        </Pressable>
        {sectionNames.map((name) => (
          <Pressable key={name} onPress={() => onShow(name)}>
            <AppText variant="Title_sm" color={name === shown ? 'brand' : 'secondary'}>
              {name}
            </AppText>
          </Pressable>
        ))}
      </View>
      <ScrollView key={shown}>
        <Section />
      </ScrollView>
    </View>
  );
}

const createPageStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: color.bg.primary },
    menu: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: spacing.sds_16,
      paddingHorizontal: spacing.sds_16,
      backgroundColor: color.bg.secondary,
    },
  });
