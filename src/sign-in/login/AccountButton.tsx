/*
 * Dresses the design system's button for an outside account, with the picture at its right. A
 * basis of 144 with room to grow lets two share a row or one fill it.
 */
import { AppButton } from 'design-system';
import type { ReactNode } from 'react';

interface AccountButtonProps {
  title: string;
  picture: () => ReactNode;
  isRunning: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** Signs in with an account that the user has elsewhere. */
export const AccountButton = ({ picture, isRunning, ...button }: AccountButtonProps) => (
  <AppButton
    {...button}
    size="xlg"
    variant="neutral"
    appearance="outline"
    inProgress={isRunning}
    rightComponent={picture}
    style={{ flexGrow: 1, flexBasis: 144, paddingHorizontal: 8 }}
  />
);
