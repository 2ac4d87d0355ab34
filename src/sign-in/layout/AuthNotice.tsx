/*
 * Shows one message in a coloured box, as an error or as information. The props from `useReadOut`
 * go on the box itself, given the same text that is displayed.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { useReadOut } from 'design-system/foundation';
import { StyleSheet, View } from 'react-native';

interface AuthNoticeProps {
  text: string;
  kind: 'error' | 'info';
}

/** What the user has to know before going on. */
export function AuthNotice({ text, kind }: AuthNoticeProps) {
  const styles = useStyledTheme(createNoticeStyles);
  // Decides three things together: the danger background, the text colour that goes with it, and
  // leaving out the information icon. A change to one should keep the others in step.
  const isError = kind === 'error';

  return (
    <View {...useReadOut(text)} style={[styles.box, isError && styles.error]}>
      {!isError && <Icon name="InfocircleFill" size={20} />}
      <AppText variant="Body_sm" color={isError ? 'onDangerLight' : 'primary'} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
}

const createNoticeStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      padding: spacing.sds_12,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.secondary,
    },
    error: { backgroundColor: color.bg.dangerLight },
    text: { flex: 1 },
  });
