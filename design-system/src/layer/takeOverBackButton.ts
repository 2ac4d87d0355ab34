import { BackHandler } from 'react-native';

/** Hands every press of the back button to `onPress` alone, until the returned function is called. */
export function takeOverBackButton(onPress: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onPress();
    return true;
  });
  return () => subscription.remove();
}
