import { findFocusedRoute, type NavigationState } from '@react-navigation/native';
import { useTheme } from 'design-system';
import { PressStop } from './PressStop';
import { useSettled } from './useSettled';

/** Takes the second press of a hasty finger, which would act on the page that the first one led to. */
export function HastyPressGuard({ state }: { state: NavigationState }) {
  const { spacing } = useTheme();
  const root = state.routes[state.index];
  const page = findFocusedRoute(state)?.key;
  const settledRoot = useSettled(root?.key);
  const settledPage = useSettled(page);

  if (page === settledPage) return null;
  // Whoever looks for something may go through the tabs faster than that.
  const areTabsFree = root?.name === 'MainStack' && root.key === settledRoot;
  return <PressStop key={page} style={areTabsFree && { bottom: spacing.sds_64 }} />;
}
