/*
 * Shows an error message with a warning icon beside it, and passes the same text to the read-out
 * hook.
 */
import { AppText, Icon } from 'design-system';
import { useReadOut } from 'design-system/foundation';
import { StyleSheet, View } from 'react-native';

interface CodeErrorProps {
  text: string;
  iconSize: number;
}

/** Says under the cells what is wrong with their code. */
export const CodeError = ({ text, iconSize }: CodeErrorProps) => (
  <View {...useReadOut(text)} style={styles.row}>
    <Icon name="DangerTriangle" size={iconSize} color="danger" />
    <AppText variant="Body_sm" color="danger" style={styles.text}>
      {text}
    </AppText>
  </View>
);

/**
 * The row stretches because the fields around it centre their children; the text takes the width
 * left by the icon and wraps there.
 */
const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row-reverse', alignItems: 'center', gap: 4 },
  text: { flex: 1 },
});
