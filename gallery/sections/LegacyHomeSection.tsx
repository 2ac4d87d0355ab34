import { useWindowDimensions, View } from 'react-native';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { storage } from '#/core/storage';
import { LegacyHomeScreen } from '#/home/older/LegacyHomeScreen';
import { CardSurroundings } from '../CardSurroundings';

export const LegacyHomeSection = () => (
  <RequestCacheProvider>
    <CardSurroundings user={storage.getToken() ? 'signed in' : 'guest'}>
      <View style={{ height: useWindowDimensions().height - 180 }}>
        <LegacyHomeScreen />
      </View>
    </CardSurroundings>
  </RequestCacheProvider>
);
