/*
 * Wraps a ScrollView and lays a gradient over its lower edge while content remains below. Three
 * events each report one measure to note, which merges them and decides whether the fade is drawn.
 */
import { type Theme, useStyledTheme, useTheme } from 'design-system';
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';

/** Below its last line; what lies there is no reason to scroll. */
const GAP = 16;

/** Fades at its lower edge for as long as more follows there. */
export function FadingScrollView({ style, ...props }: ScrollViewProps) {
  const styles = useStyledTheme(createFadingScrollViewStyles);
  const { bg } = useTheme().color;
  // A ref, because offsets arrive many times a second and only a change of goesOn needs a new
  // render.
  const place = useRef({ room: 0, content: 0, offset: 0 });
  const [goesOn, setGoesOn] = useState(false);

  const note = (change: Partial<typeof place.current>) => {
    const { room, content, offset } = Object.assign(place.current, change);
    // With content 600 and room 400, offset 0 leaves 200 and the fade shows; at offset 184 just 16
    // are left, which isn't more than GAP, and it goes.
    setGoesOn(content - room - offset > GAP);
  };

  return (
    <View style={style}>
      <ScrollView
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => note({ room: nativeEvent.layout.height })}
        onContentSizeChange={(_, content) => note({ content })}
        onScroll={({ nativeEvent }) => note({ offset: nativeEvent.contentOffset.y })}
        {...props}
      />
      {goesOn && <LinearGradient colors={[`${bg.primary}00`, bg.primary]} style={styles.fade} />}
    </View>
  );
}

const createFadingScrollViewStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    fade: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      height: spacing.sds_48,
      pointerEvents: 'none',
    },
  });
