/*
 * Shows one icon in several colours and sizes, then the design system's whole list of icons with
 * their names. The colour can be a theme name or a hex value. Names are cut to one line so that
 * the cells stay even.
 */
import { AppText, ICON_NAMES, Icon } from 'design-system';
import { View } from 'react-native';
import { Specimens } from '../Specimens';

export function IconSection() {
  return (
    <>
      <Specimens title="color, size">
        <Icon name="Home" />
        <Icon name="Home" color="brand" size={32} />
        <Icon name="Home" color="#d22d3d" size={48} />
      </Specimens>
      <Specimens title="ICON_NAMES">
        {ICON_NAMES.map((name) => (
          <View key={name} style={{ width: 76, alignItems: 'center' }}>
            <Icon name={name} size={24} />
            <AppText variant="Body_xxsm" textAlign="center" numberOfLines={1}>
              {name}
            </AppText>
          </View>
        ))}
      </Specimens>
    </>
  );
}
