import { findFocusedRoute, type NavigationState } from '@react-navigation/native';
import { useTheme } from 'design-system';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Long enough for a double press, too short for anybody to have aimed at the new page. */
const HASTE = 300;

/** Takes the second press of a hasty finger, which would act on the page that the first one led to. */
export function HastyPressGuard({ state }: { state: NavigationState }) {
  const { spacing } = useTheme();
  const root = state.routes[state.index];
  const page = findFocusedRoute(state)?.key;
  /** Where one has been for longer than that. */
  const [known, setKnown] = useState({ root, page });

  // Counted from when the page is drawn, which may take a while.
  useEffect(() => {
    const timer = setTimeout(() => setKnown({ root, page }), HASTE);
    return () => clearTimeout(timer);
  }, [root, page]);

  if (page === known.page) return null;
  // Whoever looks for something may go through the tabs faster than that.
  const areTabsFree = root?.name === 'MainStack' && root.key === known.root?.key;
  return (
    <View
      aria-hidden
      // Android would leave out a view that draws nothing.
      collapsable={false}
      style={[StyleSheet.absoluteFill, areTabsFree && { bottom: spacing.sds_64 }]}
    />
  );
}
