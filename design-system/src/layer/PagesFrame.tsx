import { View, type ViewProps } from 'react-native';

/** Always a view of its own: one that came and went would move all pages, their films among them. */
export const PagesFrame = (props: ViewProps) => (
  <View {...props} collapsable={false} style={{ flex: 1 }} />
);
