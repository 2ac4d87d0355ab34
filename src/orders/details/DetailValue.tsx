import { AppText, type TextVariant } from 'design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';

interface DetailValueProps {
  variant: TextVariant;
  /** A text, or whatever else stands for the value. */
  children: ReactNode;
}

/** The left end of a row that begins with a label. */
export const DetailValue = ({ variant, children }: DetailValueProps) => (
  <View style={{ maxWidth: '55%' }}>
    {typeof children === 'object' ? (
      children
    ) : (
      <AppText variant={variant} textAlign="left">
        {children}
      </AppText>
    )}
  </View>
);
