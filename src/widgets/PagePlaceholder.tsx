/*
 * Stacks a picture, a title, a description and actions in the middle of the space it gets. Each of
 * them is optional, and one that is left out takes no room, as the gaps are top margins of the
 * texts themselves.
 */
import { AppText, type TextVariant, type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface PagePlaceholderProps {
  image?: ReactNode;
  /**
   * An empty string counts as none. The `!!` matters: a bare '' would become a child of the View,
   * and React Native takes text only inside a text component.
   */
  title?: string;
  titleTextVariant?: TextVariant;
  titleTextColor?: string;
  /**
   * Doesn't depend on the title: either can stand alone, as when ErrorPlaceholder passes a title
   * and no description.
   */
  description?: string;
  descriptionTextVariant?: TextVariant;
  descriptionTextColor?: string;
  /** What can be done about it, under the texts. */
  children?: ReactNode;
  /**
   * Comes after the page's own style, so a caller can override the `flex: 1` that fills the
   * parent, or the background.
   */
  style?: StyleProp<ViewStyle>;
}

/** What a page or a list shows when it has nothing to show. */
export function PagePlaceholder({
  image,
  title,
  titleTextVariant = 'Headline_xsm',
  titleTextColor = 'primary',
  description,
  descriptionTextVariant = 'Title_sm',
  descriptionTextColor = 'secondary',
  children,
  style,
}: PagePlaceholderProps) {
  const styles = useStyledTheme(createPagePlaceholderStyles);
  return (
    <View style={[styles.page, style]}>
      {image}
      {!!title && (
        <AppText
          variant={titleTextVariant}
          color={titleTextColor}
          textAlign="center"
          style={styles.title}
        >
          {title}
        </AppText>
      )}
      {!!description && (
        <AppText
          variant={descriptionTextVariant}
          color={descriptionTextColor}
          textAlign="center"
          style={styles.description}
        >
          {description}
        </AppText>
      )}
      {children}
    </View>
  );
}

/**
 * `flex: 1` gives the box a height to centre in; without it the content would sit at the top of a
 * taller parent.
 */
const createPagePlaceholderStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing.sds_16,
      backgroundColor: color.bg.primary,
    },
    title: { marginTop: spacing.sds_16 },
    description: { marginTop: spacing.sds_4 },
  });
