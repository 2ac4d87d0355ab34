import { AppText } from '../text/AppText';
import type { TextVariant } from '../theme/typography';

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
