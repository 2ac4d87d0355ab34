import { useStyledTheme, useTheme } from 'design-system';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HtmlText } from '#/widgets/html-text/HtmlText';
import { CourseSection } from './CourseSection';
import { createCourseHtmlStyles } from './courseHtmlStyles';
import { MoreButton } from './MoreButton';

const COLLAPSED_MAX_HEIGHT = 340;
/** The share of a folded text that fades away. */
const FADE = 0.44;

interface CourseHtmlRendererProps {
  title?: string;
  /** HTML. */
  content?: string;
  /** A text that is higher starts folded to it. */
  foldedHeight?: number;
  /** Of the button that unfolds it. */
  isArrowLast?: boolean;
}

/** A text of the platform about a course; a long one starts folded. */
export function CourseHtmlRenderer({
  title,
  content,
  foldedHeight = COLLAPSED_MAX_HEIGHT,
  isArrowLast,
}: CourseHtmlRendererProps) {
  const htmlStyles = useStyledTheme(createCourseHtmlStyles);
  const { bg } = useTheme().color;
  const [fold, setFold] = useState<'unmeasured' | 'folded' | 'open'>('unmeasured');

  const maxHeights = {
    // A phone finds a single text no higher than its room: one point more shows that it goes on.
    unmeasured: { maxHeight: foldedHeight + 1 },
    folded: { maxHeight: foldedHeight },
    open: {},
  };

  if (!content) return null;
  return (
    <CourseSection title={title}>
      <View>
        {/* Folded from the start, so that nothing below moves once the text is measured. */}
        <View style={[styles.container, maxHeights[fold]]}>
          <View
            onLayout={({ nativeEvent: { layout } }) => {
              if (fold !== 'unmeasured') return;
              setFold(layout.height > foldedHeight ? 'folded' : 'open');
            }}
          >
            <HtmlText html={content} styles={htmlStyles} />
          </View>
        </View>
        {fold === 'folded' && (
          <LinearGradient
            colors={[`${bg.primary}00`, bg.primary]}
            style={[styles.fade, { height: foldedHeight * FADE }]}
          />
        )}
      </View>
      {fold === 'folded' && (
        <MoreButton isArrowLast={isArrowLast} onPress={() => setFold('open')} />
      )}
    </CourseSection>
  );
}

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  fade: {
    position: 'absolute',
    // Over the edge of the text, which shows between two pixels of the screen.
    bottom: -1,
    left: 0,
    right: 0,
    pointerEvents: 'none',
  },
});
