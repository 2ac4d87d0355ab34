import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { type HoldPlace, HoldPlaceContext } from './HoldPlaceContext';

/** Of the children of a page, Android holds the first one in its place that isn't above the screen. */
const HOLDS_FIRST_CHILD = { minIndexForVisible: 0 };
/** No page is as long. */
const BELOW_ALL = 1_000_000;

/**
 * A page to read, whose lines stay in place when a picture above them takes its true height. Pictures lie
 * deeper in it than Android looks: the child that it holds is an empty one, which moves as far as they push.
 */
export function ReadingScrollView({ children, ...page }: ScrollViewProps) {
  const scroller = useRef<ScrollView>(null);
  const [pushed, setPushed] = useState(0);

  const holdPlace: HoldPlace = (view, toHeight) => {
    scroller.current?.getNativeScrollRef()?.measureInWindow((_left, top) =>
      view?.measureInWindow((_x, y, width, height) => {
        // What is in sight may grow there.
        if (y + height <= top) setPushed((current) => current + toHeight(width) - height);
      }),
    );
  };

  return (
    <ScrollView ref={scroller} maintainVisibleContentPosition={HOLDS_FIRST_CHILD} {...page}>
      <View style={[styles.held, { top: BELOW_ALL + pushed }]} />
      <HoldPlaceContext value={holdPlace}>{children}</HoldPlaceContext>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ held: { position: 'absolute', height: 0 } });
