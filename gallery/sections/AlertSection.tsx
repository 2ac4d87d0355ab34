/*
 * Shows `Alert` in line, in six variants and a small size without description or button, and as a
 * toast. The toast's visibility is state of this section, changed by the pressable text and by the
 * toast's own dismissal.
 */
import { Alert, AppText } from 'design-system';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { Specimens } from '../Specimens';

/**
 * `as const` keeps the literal names, which a plain array would widen to `string`.
 */
const VARIANTS = ['info', 'error', 'warning', 'success', 'primary', 'neutral'] as const;

export function AlertSection() {
  // Dismissal has to be written back here, or the text would go on saying `true`.
  const [isToastVisible, setIsToastVisible] = useState(false);

  return (
    <>
      <Specimens title="inline" isColumn>
        {VARIANTS.map((variant) => (
          <Alert
            key={variant}
            variant={variant}
            title="پرداخت درون‌برنامه‌ای"
            description="برای پرداخت، برنامه‌ی فروشگاه را نصب کنید و دوباره به همین صفحه بازگردید."
            buttonLabel="نصب"
            onButtonPress={() => {}}
          />
        ))}
        <Alert variant="error" size="small" title="برنامه‌ی فروشگاه نصب نیست" />
      </Specimens>
      <Specimens title="toast">
        <Pressable onPress={() => setIsToastVisible(!isToastVisible)}>
          <AppText color="brand">visible: {String(isToastVisible)}</AppText>
        </Pressable>
      </Specimens>
      <Alert
        mode="toast"
        visible={isToastVisible}
        variant="success"
        title="ذخیره شد"
        onDismiss={() => setIsToastVisible(false)}
      />
    </>
  );
}
