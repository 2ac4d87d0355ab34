/*
 * Draws the gallery's page: a menu of section titles above the chosen section, inside the
 * providers the components rely on. The address gives only the starting theme and section; from
 * then on the state in `Gallery` and `Page` decides, and the address stays as it was. The theme is
 * kept in `Gallery`, above its providers, and the menu's switch reaches it through
 * `onSwitchTheme`.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { AppText, SnackbarHost, type Theme, type ThemeName, useStyledTheme } from 'design-system';
import { useFonts } from 'expo-font';
import { Suspense, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { DesignSystemThemeProvider } from '#/widgets/older-kit/theme/DesignSystemThemeProvider';
import { fonts } from '#/widgets/older-kit/theme/fonts';
import { ThemeContext } from '#/widgets/older-kit/theme/ThemeProvider';
import { ToastHost } from '#/widgets/toasts/ToastHost';
import { sections } from './sections';

/**
 * Read once when the module loads.
 */
const address = new URLSearchParams(window.location.search);

/** Every component of the design system and the shared widgets, live, in both themes. */
export function Gallery() {
  const [areFontsLoaded] = useFonts(fonts);
  // Any value but exactly `dark`, or none, starts in the light theme.
  const [theme, setTheme] = useState<ThemeName>(address.get('theme') === 'dark' ? 'dark' : 'light');
  const toggleTheme = () => setTheme(theme === 'light' ? 'dark' : 'light');

  // Nothing is drawn before the fonts are there, so no text appears in a fallback font first.
  if (!areFontsLoaded) return null;
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView>
        <ThemeContext value={{ theme, toggleTheme }}>
          <DesignSystemThemeProvider>
            <NavigationContainer documentTitle={{ enabled: false }}>
              <BottomSheetModalProvider>
                <Page onSwitchTheme={toggleTheme} />
              </BottomSheetModalProvider>
            </NavigationContainer>
            <ToastHost />
            <SnackbarHost />
          </DesignSystemThemeProvider>
        </ThemeContext>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}

function Page({ onSwitchTheme }: { onSwitchTheme: () => void }) {
  const styles = useStyledTheme(createPageStyles);
  // Without a section in the address `Text` is opened. A title that is not in `sections` leaves
  // the area below the menu empty, while the menu still works.
  const [shown, setShown] = useState(address.get('section') ?? 'Text');
  const Section = sections.get(shown);

  // The title as the `ScrollView`'s key mounts it anew for each section, so a section starts at
  // its top and with fresh state. `Suspense` has no fallback: the area is blank while a section's
  // file loads.
  return (
    <View style={styles.page}>
      <View style={styles.menu}>
        <Pressable onPress={onSwitchTheme}>
          <AppText color="accent">◐</AppText>
        </Pressable>
        {[...sections.keys()].map((name) => (
          <Pressable key={name} onPress={() => setShown(name)}>
            <AppText variant="Title_sm" color={name === shown ? 'brand' : 'secondary'}>
              {name}
            </AppText>
          </Pressable>
        ))}
      </View>
      <ScrollView key={shown}>
        <Suspense>{Section && <Section />}</Suspense>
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
