import { AppText, Icon, type IconName } from 'design-system';
import { StyleSheet, View } from 'react-native';

/** A line about a course: who teaches it, how long it takes. Empty, it keeps its height. */
export function CourseFact({ icon, text }: { icon: IconName; text: string }) {
  return (
    <View style={styles.fact}>
      {text !== '' && (
        <>
          <AppText variant="Body_xxsm" color="secondary" numberOfLines={1} style={styles.text}>
            {text}
          </AppText>
          <Icon name={icon} size={16} color="secondary" />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fact: {
    minHeight: 19,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 6,
  },
  text: { flexShrink: 1 },
});
