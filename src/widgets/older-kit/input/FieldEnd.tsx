/*
 * Puts a component or a small icon at one end of a field, the component winning when both are
 * given, and takes no room when there is neither.
 */
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Icon, type IconProps } from '../Icon';

interface FieldEndProps extends Pick<IconProps, 'type' | 'color'> {
  side: 'left' | 'right';
  component?: ReactNode;
  /** Without a component. */
  icon?: IconProps['name'];
  /**
   * Reports the place of a component only; an icon never calls it, so the owner needs a width of
   * its own for that case.
   */
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** What stands at an end of a field, if anything. */
export function FieldEnd({ side, component, icon, onLayout, ...look }: FieldEndProps) {
  if (component) {
    return (
      <View onLayout={onLayout} style={styles[side]}>
        {component}
      </View>
    );
  }
  if (!icon) return null;
  return (
    <Icon
      {...look}
      name={icon}
      size={15}
      customStyle={styles[side]}
      testID={side === 'left' ? 'iconLeft' : 'iconRight'}
    />
  );
}

const styles = StyleSheet.create({
  left: { marginLeft: 2, marginRight: 8 },
  right: { marginLeft: 10, marginRight: 2 },
});
