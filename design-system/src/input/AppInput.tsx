import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { IconName } from '../icon/iconNames';
import { InputField, type InputFieldProps } from './InputField';
import { InputLabel } from './InputLabel';
import { InputMessages } from './InputMessages';
import { sizeStyles } from './inputSizes';

export interface AppInputProps extends Omit<InputFieldProps, 'outcome'> {
  label?: string;
  /** Marks the label with a star. */
  isRequired?: boolean;
  labelIcon?: IconName;
  helpText?: string;
  successMessage?: string;
  /** Wins over the success message. */
  errorMessage?: string;
  messageIcon?: IconName;
  style?: StyleProp<ViewStyle>;
}

export const AppInput = memo(function Input({
  label,
  isRequired,
  labelIcon,
  helpText,
  successMessage,
  errorMessage,
  messageIcon,
  style,
  ...fieldProps
}: AppInputProps) {
  const {
    variant = 'input',
    size = 'md',
    disabled = false,
    forcePersianNumbers = true,
  } = fieldProps;
  const measures = sizeStyles[variant][size];
  const look = { disabled, forcePersianNumbers, measures };
  const message = errorMessage || successMessage;
  const outcome = errorMessage ? 'danger' : successMessage ? 'success' : undefined;

  return (
    <View style={[{ width: '100%', gap: measures.gap }, style]}>
      {!!label && <InputLabel {...look} label={label} isRequired={isRequired} icon={labelIcon} />}
      <InputField
        aria-label={label || fieldProps.placeholder}
        {...fieldProps}
        outcome={disabled ? undefined : outcome}
      />
      {!!(message || helpText) && (
        <InputMessages
          {...look}
          message={message}
          outcome={outcome}
          icon={messageIcon}
          helpText={helpText}
        />
      )}
    </View>
  );
});
