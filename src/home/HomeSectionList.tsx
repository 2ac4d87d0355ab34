import { type ReactNode, startTransition, useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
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
  const drawn = useRef<View>(null);
  const offset = useRef(0);
  const height = useRef(0);

  const drawNext = () =>
    drawn.current?.measure((_x, _y, _width, drawnHeight) => {
      // While another screen covers Home it has no height.
      const isNear = drawnHeight > 0 && drawnHeight < offset.current + height.current + DRAWN_AHEAD;
      if (isNear && drawnCount < sections.length) {
        startTransition(() => setDrawnCount(drawnCount + 1));
      }
    });
  // A section that draws nothing leaves the height as it was.
  useEffect(drawNext, [drawnCount]);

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
      <View ref={drawn} onLayout={drawNext}>
        {header}
        {sections.slice(0, drawnCount).map((section) => (
          <DrawnSection key={section.key} section={section} />
        ))}
      </View>
      <View style={{ height: (sections.length - drawnCount) * USUAL_HEIGHT }} />
    </ScrollView>
  );
}

/** Keeps its section as it is while others join the list. */
const DrawnSection = ({ section: { Section } }: { section: HomeSection }) => <Section />;
