import { NavigationBar } from 'expo-navigation-bar';

/** The system's own buttons at the bottom; while hidden, a swipe from the edge brings them back. */
export const showNavigationBar = () => NavigationBar.setHidden(false);
export const hideNavigationBar = () => NavigationBar.setHidden(true);
