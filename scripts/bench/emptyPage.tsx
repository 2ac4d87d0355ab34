import * as bottomSheet from '@gorhom/bottom-sheet';
import * as tabs from '@react-navigation/bottom-tabs';
import * as navigation from '@react-navigation/native';
import * as stack from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import * as font from 'expo-font';
import * as image from 'expo-image';
import * as gradient from 'expo-linear-gradient';
import { View } from 'react-native';
import * as gestures from 'react-native-gesture-handler';
import * as menus from 'react-native-popup-menu';
import * as animation from 'react-native-reanimated';
import * as safeArea from 'react-native-safe-area-context';
import * as screens from 'react-native-screens';
import * as svg from 'react-native-svg';
import * as swr from 'swr';

/** Loads the libraries that Home is built with, and draws nothing: no start can be faster. */
const libraries = [
  bottomSheet,
  tabs,
  navigation,
  stack,
  font,
  image,
  gradient,
  gestures,
  menus,
  animation,
  safeArea,
  screens,
  svg,
  swr,
];
// A module runs when something of it is first read.
for (const library of libraries) Object.values(library);

registerRootComponent(() => <View testID="empty" />);
