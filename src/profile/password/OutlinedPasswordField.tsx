/*
 * Sets up the older Input for a password: the text is hidden at first, and a switch at its end
 * shows or hides it.
 */
import { type ComponentProps, useState } from 'react';
import { Pressable } from 'react-native';
import { t } from '#/texts/t';
import { Icon } from '#/widgets/older-kit/Icon';
import { Input } from '#/widgets/older-kit/Input';

/** The older screens' field for a password, with the eye that shows it. */
export function OutlinedPasswordField(props: ComponentProps<typeof Input>) {
  // Kept per field, so showing one password leaves the others hidden.
  const [isVisible, setIsVisible] = useState(false);
  // The caller's props come last and win over these, so a suffixComponent from outside would
  // replace the eye.
  return (
    <Input
      mode="outlined"
      textAlign="left"
      autoCapitalize="none"
      autoCorrect={false}
      secureTextEntry={!isVisible}
      suffixComponent={
        <Pressable
          role="switch"
          aria-label={t('common.view')}
          aria-checked={isVisible}
          hitSlop={16}
          onPress={() => setIsVisible(!isVisible)}
        >
          <Icon name={isVisible ? 'eye' : 'eye-slash'} size={15} />
        </Pressable>
      }
      {...props}
    />
  );
}
