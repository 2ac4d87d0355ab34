import { type ReactNode, type Ref, useDeferredValue, useImperativeHandle, useState } from 'react';
import { type ScrollViewProps, StyleSheet, View, type ViewProps } from 'react-native';
import Animated, {
  type SharedValue,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { ErrorBoundary } from './ErrorBoundary';
import { stickyScrollView, stickyStyle } from './tab-view/stickySection';
import { TabBar } from './tab-view/TabBar';
import { NearEndContext } from './tab-view/useDrawnCount';
import { useTabs } from './tab-view/useTabs';

export interface CollapsibleTab {
  key: string;
  title: string;
  component: ReactNode;
}

export interface CollapsibleTabViewHandle {
  scrollTo(options?: { y?: number; animated?: boolean }): void;
}

interface AppCollapsibleTabViewProps {
  tabs: CollapsibleTab[];
  renderHeader?: (scrollY: SharedValue<number>) => ReactNode;
  /** Read when the view is first shown; the first tab without it. */
  initialTabKey?: string;
  onTabChange?: (key: string) => void;
  /** Height of the bar that the screen draws over the top of the view. */
  fixedHeaderHeight?: number;
  scrollEnabled?: boolean;
  scrollViewProps?: ScrollViewProps;
  ref?: Ref<CollapsibleTabViewHandle>;
}

/** How far below what is in view a tab is drawn. */
const DRAWN_AHEAD = 1000;

/**
 * A page header that scrolls away, a tab bar that then stays under the screen's fixed bar, and the
 * tabs' bodies. A body is drawn when its tab is first opened, and lives on while others are shown.
 */
export function AppCollapsibleTabView({
  tabs,
  renderHeader,
  initialTabKey,
  onTabChange,
  fixedHeaderHeight = 0,
  scrollEnabled,
  scrollViewProps,
  ref,
}: AppCollapsibleTabViewProps) {
  const { activeKey, openedKeys, switchTab, scrollView, ...scroll } = useTabs(
    tabs.map(({ key }) => key),
    initialTabKey ?? tabs[0]?.key,
    onTabChange,
  );
  // The page's head stands first; its body, which is much longer, follows in steps.
  const isBodyDue = useDeferredValue(true, false);
  const [viewHeight, setViewHeight] = useState(0);
  const [tabBarHeight, setTabBarHeight] = useState(0);
  const pageHeight = useSharedValue(0);
  const nearEnd = useDerivedValue(() => {
    const left = pageHeight.get() - scroll.scrollY.get() - viewHeight;
    return left < DRAWN_AHEAD ? pageHeight.get() : 0;
  });
  const hasTabBar = tabs.length > 1;
  const roomOfBody = viewHeight - fixedHeaderHeight - (hasTabBar ? tabBarHeight : 0);

  useImperativeHandle(ref, () => ({
    scrollTo: ({ y = 0, animated = true } = {}) => scroll.scrollTo(y, animated),
  }));

  return (
    <Animated.ScrollView
      ref={scrollView}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setViewHeight(nativeEvent.layout.height)}
      onScrollBeginDrag={scroll.leaveTarget}
      {...stickyScrollView}
      {...scrollViewProps}
      {...(scrollEnabled !== undefined && { scrollEnabled })}
      onContentSizeChange={(width, height) => {
        pageHeight.set(height);
        scroll.scrollToTarget();
        scrollViewProps?.onContentSizeChange?.(width, height);
      }}
    >
      <View style={{ marginTop: fixedHeaderHeight, marginBottom: -fixedHeaderHeight }}>
        <View onLayout={({ nativeEvent }) => scroll.noteHeaderHeight(nativeEvent.layout.height)}>
          {renderHeader?.(scroll.scrollY)}
        </View>
      </View>

      <StickySection style={[stickyStyle, styles.sticky, { paddingTop: fixedHeaderHeight }]}>
        {hasTabBar && (
          <View onLayout={({ nativeEvent }) => setTabBarHeight(nativeEvent.layout.height)}>
            <TabBar opensOnTouch tabs={tabs} activeKey={activeKey} onSwitch={switchTab} />
          </View>
        )}
      </StickySection>

      <View style={{ minHeight: Math.max(0, roomOfBody) }}>
        <NearEndContext value={nearEnd}>
          {tabs.map(
            ({ key, component }) =>
              isBodyDue &&
              openedKeys.includes(key) && (
                <View key={key} style={key === activeKey ? styles.shown : styles.hidden}>
                  <ErrorBoundary>{component}</ErrorBoundary>
                </View>
              ),
          )}
        </NearEndContext>
      </View>
    </Animated.ScrollView>
  );
}

/** Where the scroll view wraps it, the wrapper takes over the style and hands down another. */
const StickySection = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[style, styles.sticky]} />
);

const styles = StyleSheet.create({
  // The room that is kept for the fixed bar lies over the page header, whose buttons stay pressable.
  sticky: { pointerEvents: 'box-none' },
  shown: { flexGrow: 1 },
  hidden: { display: 'none' },
});
