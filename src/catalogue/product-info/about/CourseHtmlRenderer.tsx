import { useStyledTheme, useTheme } from 'design-system';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import { HtmlText } from '#/widgets/html-text/HtmlText';
import { CourseSection } from './CourseSection';
import { createCourseHtmlStyles } from './courseHtmlStyles';
import { MoreButton } from './MoreButton';

const COLLAPSED_MAX_HEIGHT = 340;
const FADE_HEIGHT = 150;

interface CourseHtmlRendererProps {
  title?: string;
  /** HTML. */
  content?: string;
}

/** A text of the platform about a course; a long one starts folded. */
export function CourseHtmlRenderer({ title, content }: CourseHtmlRendererProps) {
  const htmlStyles = useStyledTheme(createCourseHtmlStyles);
  const { bg } = useTheme().color;
  const { openUrl } = useOpenUrl();
  const [fold, setFold] = useState<'unmeasured' | 'folded' | 'open'>('unmeasured');

  if (!content) return null;
  return (
    <CourseSection title={title}>
      {/* Folded from the start, so that nothing below moves once the text is measured. */}
      <View style={[styles.container, styles[fold]]}>
        <View
          onLayout={({ nativeEvent: { layout } }) => {
            if (fold !== 'unmeasured') return;
            setFold(layout.height > COLLAPSED_MAX_HEIGHT ? 'folded' : 'open');
          }}
        >
          <HtmlText
            html={content}
            styles={htmlStyles}
            onLinkPress={(address) => {
              openUrl(address).catch((error) =>
                console.warn('CourseDescriptionSection link error:', error),
              );
            }}
          />
        </View>
        {fold === 'folded' && (
          <LinearGradient colors={[`${bg.primary}00`, bg.primary]} style={styles.fade} />
        )}
      </View>
      {fold === 'folded' && <MoreButton onPress={() => setFold('open')} />}
    </CourseSection>
  );
}

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  // A phone finds a single text no higher than its room: one point more shows that it goes on.
  unmeasured: { maxHeight: COLLAPSED_MAX_HEIGHT + 1 },
  folded: { maxHeight: COLLAPSED_MAX_HEIGHT },
  open: {},
  fade: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: FADE_HEIGHT,
    pointerEvents: 'none',
  },
});
