import { Text, View } from 'react-native';
import { t } from '#/texts/t';

export function App() {
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Text>{t('common.sorvenda')}</Text>
    </View>
  );
}
