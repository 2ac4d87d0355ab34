import { useStyledTheme } from 'design-system';
import { View } from 'react-native';
import { HtmlText } from '#/widgets/html-text/HtmlText';
import { createLessonHtmlStyles } from './createLessonHtmlStyles';
import { getLessonFlow } from './getLessonFlow';
import { LessonFrame } from './LessonFrame';
import { LessonPicture } from './LessonPicture';
import { getTextAlign, getTextDirection } from './textDirection';

interface TextLessonHtmlRendererProps {
  /** HTML, or a plain text. */
  content?: string;
  /** Shows a picture by itself; without it pictures have no button for that. */
  onImagePress?: (address: string) => void;
}

/** A text of a lesson, each block in its own direction. */
export function TextLessonHtmlRenderer({ content, onImagePress }: TextLessonHtmlRendererProps) {
  const styles = useStyledTheme(createLessonHtmlStyles);
  if (!content) return null;
  return (
    <View style={{ width: '100%' }}>
      <HtmlText
        html={content}
        styles={styles}
        flow={{ direction: getTextDirection(content), align: getTextAlign(content) }}
        getFlow={getLessonFlow}
        drawPicture={(box) => <LessonPicture box={box} onExpand={onImagePress} />}
        drawFrame={(box) => <LessonFrame box={box} />}
      />
    </View>
  );
}
