import type { ReactNode } from 'react';
import { AppText } from '#/widgets/older-kit/AppText';

/** What a campaign is about, within the sentence that says it. */
export const GoldText = ({ children }: { children: ReactNode }) => (
  <AppText variant="ButtonText" textAlign="center" color="#F9D854" forcePersianNumbers>
    {children}
  </AppText>
);
