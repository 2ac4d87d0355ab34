/*
 * Lays out a bar with an optional title block at the left, one or two buttons at the right and an
 * optional description below. Each text slot goes through `BarText`, which styles a string and
 * passes an element on as it is. Whether there is a title block also decides how wide the buttons
 * are. The bar holds no state; the button props carry their own handlers.
 */
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppBadge, type AppBadgeProps } from '../badge/AppBadge';
import { AppButton, type AppButtonProps } from '../button/AppButton';
import Icon, { type IconProps } from '../icon/Icon';
import { AppText, type AppTextProps } from '../text/AppText';
import { type Theme, useStyledTheme } from '../theme/theme';

/** A text in the bar's own style, or an element that brings its own. */
type TextOrElement = string | ReactElement;

export interface StickyButtonProps {
  /**
   * Drawn with the colour 'danger' unless these props name another.
   */
  badge?: AppBadgeProps;
  subtitle?: TextOrElement;
  /**
   * A string gets the bar's look and `titleTextStyle`; an element gets neither. The same holds for
   * the subtitle and the description.
   */
  title?: TextOrElement;
  /**
   * Stands before the title, inside the title block, so it needs a badge, subtitle or title to be
   * drawn.
   */
  titleIcon?: IconProps;
  description?: TextOrElement;
  /**
   * Stands after the description and is drawn only along with it.
   */
  descriptionIcon?: IconProps;
  /**
   * Spread after the bar's own button props, so a `size` or `style` given here replaces the bar's.
   */
  primaryButton: AppButtonProps;
  secondaryButton?: AppButtonProps;
  containerStyle?: StyleProp<ViewStyle>;
  buttonsContainerStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  subtitleTextStyle?: StyleProp<TextStyle>;
  descriptionTextStyle?: StyleProp<TextStyle>;
}

/** The action bar at the foot of a screen: a price or a state at the left, the buttons at the right. */
export function StickyButton({
  badge,
  subtitle,
  title,
  titleIcon,
  description,
  descriptionIcon,
  primaryButton,
  secondaryButton,
  containerStyle,
  buttonsContainerStyle,
  titleTextStyle,
  subtitleTextStyle,
  descriptionTextStyle,
}: StickyButtonProps) {
  // The style function lives outside the component, so it is the same function on each render.
  const styles = useStyledTheme(createStickyButtonStyles);
  // `!!` turns an empty string into false: React Native accepts no bare string outside a text, and
  // `'' && …` would leave one in the tree.
  const hasTitleBlock = !!(badge || subtitle || title);
  // Without a title block each button gets `flex: 1`, so two of them share the width equally and a
  // single one fills it. Beside a title block they keep their own width.
  const button = { size: 'xlg', style: !hasTitleBlock && styles.equalButton } as const;

  return (
    <View style={[styles.bar, containerStyle]}>
      <View style={styles.topSection}>
        {hasTitleBlock && (
          <View style={styles.titleBlock}>
            {!!(badge || subtitle) && (
              <View style={styles.subtitleRow}>
                {badge && (
                  <AppBadge color="danger" {...badge} style={[styles.badge, badge.style]} />
                )}
                <BarText content={subtitle} color="secondary" style={subtitleTextStyle} />
              </View>
            )}
            {!!(titleIcon || title) && (
              <View style={styles.titleRow}>
                {titleIcon && <Icon {...titleIcon} />}
                <BarText content={title} variant="Headline_sm" style={titleTextStyle} />
              </View>
            )}
          </View>
        )}
        <View style={[styles.buttons, buttonsContainerStyle]}>
          {secondaryButton && <AppButton appearance="outline" {...button} {...secondaryButton} />}
          <AppButton {...button} {...primaryButton} />
        </View>
      </View>
      {!!description && (
        <View style={styles.descriptionRow}>
          <BarText
            content={description}
            variant="Title_sm"
            color="secondary"
            style={descriptionTextStyle}
          />
          {descriptionIcon && <Icon {...descriptionIcon} />}
        </View>
      )}
    </View>
  );
}

/** Its room is what the buttons leave: it doesn't grow with the system's text. */
function BarText({ content, ...textProps }: AppTextProps & { content?: TextOrElement }) {
  // Hands back an element untouched and undefined as it is, which draws nothing. The colour,
  // variant and style passed along reach strings alone.
  if (typeof content !== 'string') return content;
  return (
    !!content && (
      <AppText allowFontScaling={false} {...textProps}>
        {content}
      </AppText>
    )
  );
}

/**
 * The `buttons` box takes the width that the title block leaves and sets its content at the right
 * end. `equalButton` is applied to the buttons themselves, not to that box.
 */
const createStickyButtonStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    bar: {
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_16,
      paddingTop: spacing.sds_12,
      paddingBottom: spacing.sds_16,
      backgroundColor: color.bg.primary,
    },
    topSection: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    titleBlock: {
      alignItems: 'flex-start',
      justifyContent: 'flex-end',
      gap: spacing.sds_4,
    },
    subtitleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.sds_8 },
    badge: { alignSelf: 'center' },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.sds_2 },
    buttons: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: spacing.sds_8,
    },
    equalButton: { flex: 1 },
    descriptionRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: spacing.sds_6,
    },
  });
