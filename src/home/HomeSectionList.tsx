import { type ReactNode, startTransition, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ErrorBoundary } from '#/widgets/ErrorBoundary';
import type { HomeSection } from './homeSections';

interface HomeSectionListProps {
  header: ReactNode;
  sections: readonly HomeSection[];
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

const DRAWN_AHEAD = 250;
/** Holds the place of a section that is not drawn yet, so that a long swipe doesn't end before it. */
const USUAL_HEIGHT = 400;
/** Keeps the last section clear of the bar that lies over the bottom edge. */
const BOTTOM_PADDING = 76;
/** What the reader sees stays in its place when a strip above turns out empty; browsers do so by themselves. */
const HOLDS_PLACE = { minIndexForVisible: 0 };

/** Draws each section, which then asks for its cards, when the screen comes near it. */
export function HomeSectionList({ header, sections, onScroll }: HomeSectionListProps) {
  const insets = useSafeAreaInsets();
  const [drawnCount, setDrawnCount] = useState(1);
  const offset = useRef(0);
  const height = useRef(0);
  const contentHeight = useRef(0);
  // A padding: as a view below the others it would be what a phone holds in place, and flee from a long swipe.
  const room = BOTTOM_PADDING + insets.bottom + (sections.length - drawnCount) * USUAL_HEIGHT;

  const drawNext = () => {
    const drawnHeight = contentHeight.current - room;
    // While another screen covers Home nothing has a height.
    const isNear = drawnHeight > 0 && drawnHeight < offset.current + height.current + DRAWN_AHEAD;
    if (isNear && drawnCount < sections.length) {
      startTransition(() => setDrawnCount(drawnCount + 1));
    }
  };

  return (
    <ScrollView
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
        drawNext();
      }}
      onContentSizeChange={(_, newHeight) => {
        contentHeight.current = newHeight;
        drawNext();
      }}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll(event);
        drawNext();
      }}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      maintainVisibleContentPosition={HOLDS_PLACE}
      contentContainerStyle={{ paddingBottom: room }}
    >
      {/* As one view: else a phone would hold what follows the banners, and push these out as they come. */}
      <View>{header}</View>
      {sections.slice(0, drawnCount).map((section) => (
        // Tells also of a section that is as high as was thought, and so leaves the page as it was.
        <View key={section.key} onLayout={drawNext}>
          <DrawnSection section={section} />
        </View>
      ))}
    </ScrollView>
  );
}

/** Keeps its section as it is while others join the list. */
const DrawnSection = ({ section: { key, Section } }: { section: HomeSection }) => (
  <ErrorBoundary name={`Home, ${key}`}>
    <Section />
  </ErrorBoundary>
);
