import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import Icon, { type IconProps } from '../icon/Icon';

interface CloseButtonProps extends Pick<IconProps, 'size' | 'color'> {
  /** How far beyond the bare cross it takes touches. */
  hitSlop: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The cross that closes what it stands in. */
export const CloseButton = ({ size, color, ...pressing }: CloseButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="بستن"
    activeOpacity={0.7}
    {...pressing}
  >
    <Icon name="IconlyCloseRemove" size={size} color={color} />
  </TouchableOpacity>
);
