import { AppText, type Theme, useStyledTheme } from 'design-system';
import { useEffect, useRef } from 'react';
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { getFlatListTransform } from '../getFlatListTransform';

interface TabBarProps {
  tabs: { key: string; title: string }[];
  activeKey?: string;
  onSwitch: (key: string) => void;
  /** A tab opens as soon as it is touched; else a finger may also scroll the bar. */
  opensOnTouch?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Runs from the right, and brings the active tab into its middle. */
export function TabBar({
  tabs,
  activeKey = '',
  onSwitch,
  opensOnTouch = false,
  style,
}: TabBarProps) {
  const styles = useStyledTheme(createTabBarStyles);
  const turned = getFlatListTransform(true, true);
  const strip = useRef<ScrollView>(null);
  const barWidth = useRef(0);
  const places = useRef(new Map<string, { x: number; width: number }>());

  useEffect(() => {
    const place = places.current.get(activeKey);
    if (!place) return;
    const x = Math.max(0, place.x - (barWidth.current - place.width) / 2);
    strip.current?.scrollTo({ x, animated: true });
  }, [activeKey]);

  return (
    <View
      onLayout={({ nativeEvent }) => {
        barWidth.current = nativeEvent.layout.width;
      }}
      style={[styles.bar, style]}
    >
      <ScrollView
        ref={strip}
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
              onLayout={({ nativeEvent }) => places.current.set(key, nativeEvent.layout)}
              onTouchStart={opensOnTouch ? () => onSwitch(key) : undefined}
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
