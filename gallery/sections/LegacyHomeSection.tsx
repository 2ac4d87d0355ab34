import { useWindowDimensions, View } from 'react-native';
import { initialState } from '#/core/auth/useAuth';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { LegacyHomeScreen } from '#/home/older/LegacyHomeScreen';
import { CardSurroundings } from '../CardSurroundings';

export const LegacyHomeSection = () => (
  <RequestCacheProvider>
    <CardSurroundings user={initialState.isLoggedIn ? 'signed in' : 'guest'}>
      <View style={{ height: useWindowDimensions().height - 180 }}>
        <LegacyHomeScreen />
      </View>
    </CardSurroundings>
  </RequestCacheProvider>
);
