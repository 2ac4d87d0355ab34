import type { StyleProp, ViewStyle } from 'react-native';
import { AppText } from '../text/AppText';
import type { TextVariant } from '../theme/typography';

/** What a checkbox, a radio and a switch all take. */
export interface ChoiceProps {
  disabled?: boolean;
  label?: string;
  /** What a screen reader says of it, where its label stands elsewhere. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

interface ChoiceLabelProps {
  label?: string;
  variant: TextVariant;
  disabled: boolean;
}

export function ChoiceLabel({ label, variant, disabled }: ChoiceLabelProps) {
  if (!label) return null;
  return (
    <AppText variant={variant} color={disabled ? 'disable' : 'primary'} style={{ flexShrink: 1 }}>
      {label}
    </AppText>
  );
}
