import { NavigationBar } from 'expo-navigation-bar';

/** The system's own buttons at the bottom stand on white; a phone in dark mode would draw white ones. */
export const darkenNavigationBar = () => NavigationBar.setStyle('dark');

/** While it is hidden, a swipe from the edge brings it back. */
export const hideNavigationBar = () => NavigationBar.setHidden(true);
export const showNavigationBar = () => NavigationBar.setHidden(false);
