/*
 * Sets one short fact as an icon with its text; the reversed row puts the icon right of the text
 * in a left-to-right layout.
 */
import { AppText, Icon, type IconName } from 'design-system';
import { StyleSheet, View } from 'react-native';

export interface HeaderFactProps {
  icon: IconName;
  text: string;
}

export const HeaderFact = ({ icon, text }: HeaderFactProps) => (
  <View style={styles.row}>
    <Icon name={icon} size={16} color="tertiary" />
    <AppText variant="Title_sm" color="secondary" style={styles.text}>
      {text}
    </AppText>
  </View>
);

/**
 * Lets a long text wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
});
