import { useState } from 'react';
import { useSheets } from '#/widgets/sheets/useSheets';
import type { BillingGap } from '../payment/paymentRequest';

/** The sheets that ask for an order's mobile number and for the code sent to it. */
export function useBillingSheets() {
  const { sheet: step, open, close, propsOf } = useSheets<'mobile' | 'code'>();
  const [editPhoneMode, setEditPhoneMode] = useState(false);

  return {
    step,
    editPhoneMode,
    ask(gap: BillingGap) {
      if (gap === 'verify_phone_number') setEditPhoneMode(true);
      open('mobile');
    },
    open,
    close,
    propsOf,
  };
}
