/*
 * Draws a centred row with the lender's logo and a short text that the caller supplies.
 */
import { AppImage, AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';

/** Tells that the lender takes part. */
export function SnappPayNote({ text }: { text: string }) {
  const styles = useStyledTheme(createSnappPayNoteStyles);
  return (
    <View style={styles.row}>
      <AppImage source={require('#/assets/images/snapppay.svg')} style={styles.logo} />
      <AppText variant="Body_sm" color="secondary">
        {text}
      </AppText>
    </View>
  );
}

/**
 * The reversed row puts the logo, though first in the markup, at the opposite end from where a
 * plain row would start.
 */
const createSnappPayNoteStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sds_8,
    },
    logo: { width: 28, height: 28 },
  });
