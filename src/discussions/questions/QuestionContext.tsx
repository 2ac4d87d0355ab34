import { AppButton, type Theme, useStyledTheme } from 'design-system';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RenderQuillHtml } from '#/editor/rendered/RenderQuillHtml';

const COLLAPSED_HEIGHT = 96;
const EXPANDED_HEIGHT = 280;

interface QuestionContextProps {
  html: string;
  toggleLabel?: string;
}

/** The question, above the answer that is being written. */
export function QuestionContext({ html, toggleLabel }: QuestionContextProps) {
  const styles = useStyledTheme(createQuestionContextStyles);
  const [isExpanded, setIsExpanded] = useState(false);
  const [contentHeight, setContentHeight] = useState(0);

  return (
    <View style={styles.container}>
      <ScrollView
        nestedScrollEnabled
        scrollEnabled={isExpanded}
        showsVerticalScrollIndicator={contentHeight > EXPANDED_HEIGHT}
        style={[styles.box, { maxHeight: isExpanded ? EXPANDED_HEIGHT : COLLAPSED_HEIGHT }]}
      >
        <View
          style={styles.text}
          onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
        >
          <RenderQuillHtml html={html} />
        </View>
      </ScrollView>
      {contentHeight > COLLAPSED_HEIGHT && toggleLabel && (
        <AppButton
          size="sm"
          appearance="textAction"
          title={toggleLabel}
          iconRight={isExpanded ? 'ArrowUp2' : 'ArrowDown2'}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.toggle}
        />
      )}
    </View>
  );
}

const createQuestionContextStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    container: { paddingTop: spacing.sds_12, paddingHorizontal: spacing.sds_16 },
    box: {
      flexGrow: 0,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded8,
      backgroundColor: color.canvas.primary,
    },
    text: { padding: spacing.sds_12 },
    toggle: { alignSelf: 'flex-end', marginTop: spacing.sds_4 },
  });
