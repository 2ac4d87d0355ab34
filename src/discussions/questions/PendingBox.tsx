import { AppText, commonStyles, Icon, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';

/** Says that a post of the user's own still waits to be approved. */
export function PendingBox({ text }: { text: string }) {
  const styles = useStyledTheme(createPendingBoxStyles);
  return (
    <View style={styles.box}>
      <Icon name="CheckcircleFill" size={24} color="success" />
      <AppText variant="Body_xsm" style={commonStyles.flex1}>
        {text}
      </AppText>
    </View>
  );
}

const createPendingBoxStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      padding: spacing.sds_12,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.successLight,
    },
  });
