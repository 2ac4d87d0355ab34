import { AppText, type Theme, useStyledTheme } from 'design-system';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { getFlatListTransform } from '../getFlatListTransform';

interface TabBarProps {
  tabs: { key: string; title: string }[];
  activeKey?: string;
  onSwitch: (key: string) => void;
}

/** Runs from the right; a tab opens as soon as it is touched. */
export function TabBar({ tabs, activeKey, onSwitch }: TabBarProps) {
  const styles = useStyledTheme(createTabBarStyles);
  const turned = getFlatListTransform(true, true);

  return (
    <View style={styles.bar}>
      <ScrollView
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        style={turned}
        contentContainerStyle={styles.tabs}
      >
        {tabs.map(({ key, title }) => {
          const isActive = key === activeKey;
          return (
            <Pressable
              key={key}
              role="tab"
              aria-selected={isActive}
              hitSlop={8}
              onTouchStart={() => onSwitch(key)}
              // For all who don't touch: a mouse, a keyboard, a screen reader.
              onPress={() => onSwitch(key)}
              style={[styles.tab, turned]}
            >
              <AppText variant="Title_sm" color={isActive ? 'brand' : 'primary'}>
                {title}
              </AppText>
              {isActive && <View style={styles.activeMark} />}
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const createTabBarStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    bar: {
      paddingTop: spacing.sds_6,
      borderBottomWidth: 1,
      borderColor: color.border.default,
      backgroundColor: color.bg.primary,
    },
    tabs: { paddingHorizontal: spacing.sds_8 },
    tab: { padding: spacing.sds_12 },
    activeMark: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      height: 2,
      borderTopLeftRadius: radius.rounded4,
      borderTopRightRadius: radius.rounded4,
      backgroundColor: color.bg.brand,
    },
  });
