/*
 * Draws a chip that can be chosen, with an optional icon. Whether it is chosen is decided by the
 * caller through isChosen; a press is merely reported, so the chip does not change until new props
 * come.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Icon, type IconName } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';

interface ShareChipProps {
  title: string;
  icon?: IconName;
  isChosen: boolean;
  /** Whether one of its group is chosen, or any number of them. */
  role?: 'radio' | 'checkbox';
  onPress: () => void;
}

export function ShareChip({ title, icon, isChosen, role = 'radio', onPress }: ShareChipProps) {
  const styles = useStyledTheme(createShareChipStyles);
  // The icon and the text take a colour as a prop, so it is read out of the style sheet once and
  // shared by both.
  const { color } = isChosen ? styles.chosenText : styles.text;
  return (
    <Pressable
      role={role}
      aria-checked={isChosen}
      hitSlop={4}
      onPress={onPress}
      style={[styles.chip, isChosen && styles.chosen]}
    >
      {icon && <Icon name={icon} size={14} color={color} />}
      <NativeAppText variant="Body01" color={color}>
        {title}
      </NativeAppText>
    </Pressable>
  );
}

const createShareChipStyles = ({ color, radii, spacing }: AppTheme) => {
  // A chosen chip gives its border the fill colour instead of removing it, so its size stays the
  // same. The height of 40 and a hitSlop of 4 on each side make 48 to touch.
  const { fill, outline } = color.button.secondary;
  return StyleSheet.create({
    chip: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sizeSpacing2,
      height: 40,
      paddingHorizontal: spacing.sizeSpacing4,
      borderWidth: 1,
      borderColor: outline.borderColor,
      borderRadius: radii.sizeRadiiLg,
    },
    chosen: { backgroundColor: fill.background, borderColor: fill.background },
    text: { color: outline.textColor },
    chosenText: { color: fill.textColor },
  });
};
