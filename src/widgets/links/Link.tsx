import { Pressable, type PressableProps } from 'react-native';
import { findAddress } from '#/core/navigation/linkTable';
import { type Destination, useAppNavigation } from '#/core/navigation/useAppNavigation';
import { asLink } from '#/platform/asLink';

interface LinkProps extends Omit<PressableProps, 'role' | 'onPress'> {
  to?: Destination;
  /** Opens the page in a way of its own. */
  onPress?: () => void;
}

/** Whatever leads to another page. Where a link of the app leads there, too, a browser can open it in another tab. */
export function Link({ to, onPress, ...props }: LinkProps) {
  const navigation = useAppNavigation();
  return (
    <Pressable
      {...props}
      {...asLink(() => to && findAddress(to))}
      onPress={onPress ?? (() => to && navigation.navigate(...to))}
    />
  );
}
