import { StyleSheet, View } from 'react-native';
import { DiamondPicture } from '#/widgets/pictures/DiamondPicture';

/** A stone, and a smaller one behind it. */
export const DoubleDiamondPicture = () => (
  <View style={styles.box}>
    <View style={styles.small}>
      <DiamondPicture size={48} />
    </View>
    <DiamondPicture size={80} />
  </View>
);

const styles = StyleSheet.create({
  box: { width: 100, height: 100, justifyContent: 'flex-end' },
  small: { position: 'absolute', top: 0, right: 0, transform: [{ rotate: '18deg' }] },
});
