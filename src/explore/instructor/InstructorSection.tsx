/*
 * Lays out one part of an instructor's page: an icon and a title in a row, with the given children
 * below. InstructorScreen hands in a ref for each section, which ties it to its tab.
 */
import { AppText, type Theme, useStyledTheme, useTheme } from 'design-system';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/widgets/older-kit/Icon';

interface InstructorSectionProps {
  title: string;
  icon: IconName;
  /**
   * Set on the outer View, so it stands for the whole section, with its heading and padding.
   */
  ref: Ref<View>;
  children: ReactNode;
}

/** A titled part of an instructor's page. */
export function InstructorSection({ title, icon, ref, children }: InstructorSectionProps) {
  // Icon takes a plain colour value, hence the theme itself beside the styles.
  const { color } = useTheme();
  const styles = useStyledTheme(createInstructorSectionStyles);
  return (
    <View ref={ref} style={styles.section}>
      <View style={styles.heading}>
        <Icon name={icon} size={20} color={color.icon.tertiary} />
        <AppText variant="Headline_xsm">{title}</AppText>
      </View>
      {children}
    </View>
  );
}

const createInstructorSectionStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    section: {
      gap: spacing.sds_12,
      paddingTop: spacing.sds_12,
      paddingBottom: spacing.sds_20,
      paddingHorizontal: spacing.sds_16,
    },
    heading: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
  });
