/*
 * Wraps the design system's text input for passwords: one local flag drives both the masking and
 * the icon of the button that flips it. The caller's props are spread last, so they win over the
 * defaults set here.
 */
import { AppInput } from 'design-system';
import { type ComponentProps, useState } from 'react';
import { t } from '#/texts/t';

/** A password, and the eye that shows what was typed. */
export function PasswordField(props: ComponentProps<typeof AppInput>) {
  const [isHidden, setIsHidden] = useState(true);
  return (
    <AppInput
      size="md"
      autoCapitalize="none"
      autoCorrect={false}
      forcePersianNumbers={false}
      secureTextEntry={isHidden}
      buttonProps={{
        iconLeft: isHidden ? 'Hide' : 'Show',
        accessibilityLabel: t('common.view'),
        variant: 'neutral',
        appearance: 'textAction',
        onPress: () => setIsHidden(!isHidden),
      }}
      {...props}
    />
  );
}
