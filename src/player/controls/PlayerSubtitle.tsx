/*
 * Places the current line of speech near the bottom of the player and moves it up when the
 * controls appear. It holds no timing: the text comes in ready, and the position follows from the
 * overlay, full screen and the shape of the window.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

interface PlayerSubtitleProps {
  currentSubtitle: string;
  fullScreen: boolean;
  displayOverlay: boolean;
}

/** What is being said, clear of the controls and close to the picture. */
export function PlayerSubtitle({
  currentSubtitle,
  fullScreen,
  displayOverlay,
}: PlayerSubtitleProps) {
  const styles = useStyledTheme(createPlayerSubtitleStyles);
  const { width, height } = useWindowDimensions();
  const isUpright = height > width;

  // Without text the padded dark box would still be drawn. This must stay below the hooks, which
  // React needs to run in the same order at each drawing.
  if (!currentSubtitle) return null;
  // Later styles win. The overlay lifts the line to 56, or 72 in full screen, but in an upright
  // full screen 20% replaces either value, with or without controls.
  return (
    <View
      style={[
        styles.line,
        displayOverlay && { bottom: fullScreen ? 72 : 56 },
        fullScreen && isUpright && styles.belowPicture,
      ]}
    >
      <AppText
        variant={fullScreen ? 'Title_lg' : 'Title_sm'}
        color="#ffff40"
        textAlign="center"
        style={styles.text}
      >
        {currentSubtitle}
      </AppText>
    </View>
  );
}

const createPlayerSubtitleStyles = ({ radius, spacing }: Theme) =>
  StyleSheet.create({
    line: {
      position: 'absolute',
      bottom: spacing.sds_8,
      alignSelf: 'center',
      maxWidth: '98%',
      pointerEvents: 'none',
    },
    belowPicture: { bottom: '20%' },
    text: {
      paddingHorizontal: spacing.sds_8,
      borderRadius: radius.rounded4,
      backgroundColor: 'rgba(0, 0, 0, 0.6)',
    },
  });
