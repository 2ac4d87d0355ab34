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

/** Draws each section, which then asks for its cards, when the screen comes near it. */
export function HomeSectionList({ header, sections, onScroll }: HomeSectionListProps) {
  const insets = useSafeAreaInsets();
  const [drawnCount, setDrawnCount] = useState(1);
  const offset = useRef(0);
  const height = useRef(0);
  const drawnHeight = useRef(0);

  const drawNext = () => {
    // While another screen covers Home nothing has a height.
    const isNear =
      drawnHeight.current > 0 &&
      drawnHeight.current < offset.current + height.current + DRAWN_AHEAD;
    if (isNear && drawnCount < sections.length) {
      startTransition(() => setDrawnCount(drawnCount + 1));
    }
  };
  const onDrawn = (newHeight: number) => {
    drawnHeight.current = newHeight;
    drawNext();
  };

  return (
    <ScrollView
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
        drawNext();
      }}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll(event);
        drawNext();
      }}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: BOTTOM_PADDING + insets.bottom }}
    >
      <View onLayout={({ nativeEvent }) => onDrawn(nativeEvent.layout.height)}>
        {header}
        {sections.slice(0, drawnCount).map((section) => (
          <DrawnSection key={section.key} section={section} />
        ))}
      </View>
      <View
        // Tells also of a section that draws nothing and so leaves the height as it was.
        onLayout={({ nativeEvent }) => onDrawn(nativeEvent.layout.y)}
        style={{ height: (sections.length - drawnCount) * USUAL_HEIGHT }}
      />
    </ScrollView>
  );
}

/** Keeps its section as it is while others join the list. */
const DrawnSection = ({ section: { key, Section } }: { section: HomeSection }) => (
  <ErrorBoundary name={`Home, ${key}`}>
    <Section />
  </ErrorBoundary>
);
