/*
 * Stacks an optional heading and any content with the same spacing for the blocks of a course's
 * page.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface CourseSectionProps {
  /**
   * When missing or empty, no heading is drawn but the children still are.
   */
  title?: string;
  /**
   * Applied after the section's own style, so a caller can override its gap or margins.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A titled block of what a page tells about a course. */
export function CourseSection({ title, style, children }: CourseSectionProps) {
  const styles = useStyledTheme(createCourseSectionStyles);
  return (
    <View style={[styles.section, style]}>
      {!!title && (
        <AppText role="heading" variant="Headline_sm">
          {title}
        </AppText>
      )}
      {children}
    </View>
  );
}

const createCourseSectionStyles = ({ spacing }: Theme) =>
  StyleSheet.create({ section: { gap: spacing.sds_12, marginVertical: spacing.sds_24 } });
