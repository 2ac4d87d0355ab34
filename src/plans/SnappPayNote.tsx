import { AppImage, AppText, spacing } from 'design-system';
import { StyleSheet, View } from 'react-native';

/** Tells that the lender takes part. */
export function SnappPayNote({ text }: { text: string }) {
  return (
    <View style={styles.row}>
      <AppImage source={require('#/assets/images/snapppay.svg')} style={styles.logo} />
      <AppText variant="Body_sm" color="secondary">
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sds_8,
  },
  logo: { width: 28, height: 28 },
});
