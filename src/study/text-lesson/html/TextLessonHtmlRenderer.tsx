import { useStyledTheme } from 'design-system';
import { ScrollView, View } from 'react-native';
import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import { HtmlText } from '#/widgets/html-text/HtmlText';
import { completeAddress } from './completeAddress';
import { createLessonHtmlStyles } from './createLessonHtmlStyles';
import { getLessonFlow } from './getLessonFlow';
import { LessonFrame } from './LessonFrame';
import { LessonPicture } from './LessonPicture';
import { LessonTable } from './LessonTable';
import { getTextAlign, getTextDirection } from './textDirection';

interface TextLessonHtmlRendererProps {
  /** HTML, or a plain text. */
  content?: string;
  /** Shows a picture by itself; without it pictures have no button for that. */
  onImagePress?: (address: string) => void;
}

/** A text of a lesson, each block in its own direction. */
export function TextLessonHtmlRenderer({ content, onImagePress }: TextLessonHtmlRendererProps) {
  const { html, views } = useStyledTheme(createLessonHtmlStyles);
  const { openUrl } = useOpenUrl();

  if (!content) return null;
  return (
    <View style={views.text}>
      <HtmlText
        html={content}
        styles={html}
        flow={{ direction: getTextDirection(content), align: getTextAlign(content) }}
        getFlow={getLessonFlow}
        onLinkPress={(address) => {
          openUrl(completeAddress(address)).catch((error) =>
            console.warn('TextLessonHtmlRenderer link error:', error),
          );
        }}
        draw={{
          img: (box) => <LessonPicture box={box} onExpand={onImagePress} />,
          iframe: (box) => <LessonFrame box={box} />,
          table: (box, rows, flow) => (
            <LessonTable box={box} flow={flow} style={html.tags.table?.box}>
              {rows}
            </LessonTable>
          ),
          ul: (_, items, { direction }) => <View style={views[`${direction}List`]}>{items}</View>,
          ol: (_, items, { direction }) => <View style={views[`${direction}List`]}>{items}</View>,
          pre: (_, code) => (
            <View style={views.code}>
              <ScrollView horizontal showsHorizontalScrollIndicator={false}>
                <View>{code}</View>
              </ScrollView>
            </View>
          ),
        }}
      />
    </View>
  );
}
