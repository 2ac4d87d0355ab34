/*
 * Adds a switch to the Latin password field that hides or shows its text.
 */
import { type ComponentProps, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { LatinPasswordField } from './LatinPasswordField';

/** A password field whose eye shows what was typed. */
export function RevealablePasswordField(props: ComponentProps<typeof LatinPasswordField>) {
  // Starts hidden on each mount. It drives the masking, the icon and the switch's state together.
  const [isHidden, setIsHidden] = useState(true);

  // `secureTextEntry` and `iconRight` come after the spread props, so a caller cannot override
  // them.
  return (
    <View>
      <LatinPasswordField
        {...props}
        secureTextEntry={isHidden}
        iconRight={isHidden ? 'Hide' : 'Show'}
      />
      <Pressable
        accessibilityRole="switch"
        accessibilityLabel={t('common.view')}
        aria-checked={!isHidden}
        onPress={() => setIsHidden(!isHidden)}
        style={styles.eye}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Over the field's icon, which takes no touches.
  eye: { position: 'absolute', top: 0, right: 0, width: 42, height: 48 },
});
