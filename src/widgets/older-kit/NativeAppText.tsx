import { AppText, type AppTextProps } from './AppText';
import { useTheme } from './theme/useTheme';

/** The text inside the older widgets: its look is one style, so a weight never changes its family. */
export function NativeAppText({
  variant = 'Body01',
  color = 'body',
  forcePersianNumbers,
  style,
  ...textProps
}: AppTextProps) {
  const { typography, color: colors } = useTheme();
  const roles: Record<string, string> = colors.text;
  return (
    <AppText
      {...textProps}
      style={[
        typography[variant],
        { color: roles[color] ?? color },
        forcePersianNumbers && typography.persianDigitFontFamily,
        style,
      ]}
    />
  );
}
