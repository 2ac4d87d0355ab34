import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { WebFrame } from '#/platform/WebFrame';
import type { HtmlBox } from '#/widgets/html-text/readHtml';
import { getFrameHeight } from './getFrameHeight';

/** A page of another site amid a lesson. Any other address would run as a part of the app. */
export function LessonFrame({ box }: { box: HtmlBox }) {
  const styles = useStyledTheme(createLessonFrameStyles);
  const { src: address = '' } = box.attributes;
  if (!/^https?:\/\/./i.test(address)) return null;
  return (
    <View style={[styles.frame, { height: getFrameHeight(box) }]}>
      <WebFrame address={address} />
    </View>
  );
}

const createLessonFrameStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    frame: {
      marginVertical: spacing.sds_16,
      overflow: 'hidden',
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded12,
    },
  });
