import { useState } from 'react';
import { subscriptionApi } from '#/core/api/subscriptionApi';
import { parseErrorMessage, showInfoMessage } from '#/core/messages';
import type { SubscriptionCoupon } from '#/core/records/SubscriptionCoupon';
import { useAction } from '#/core/requests/useAction';
import { t } from '#/texts/t';
import { getCouponDiscount } from './coupon';

/** The coupon for a plan: what is typed, why it was refused, and the one that counts. */
export function useSubscriptionCoupon(plan_id: number) {
  const [codeValue, setCodeValue] = useState('');
  const [couponMessage, setCouponMessage] = useState('');
  const [appliedCoupon, setAppliedCoupon] = useState<SubscriptionCoupon>();

  const refuse = (message: string) => {
    setAppliedCoupon(undefined);
    setCouponMessage(message);
  };
  const { run: validate, isRunning: codeLoading } = useAction(
    async (coupon_code: string) => {
      const reply = await subscriptionApi.validateCoupon({ coupon_code, plan_id }).fetch();
      if (reply.status && reply.data?.valid) {
        setAppliedCoupon(reply.data);
        setCouponMessage('');
        // One that takes nothing off changes nothing on the page.
        if (!getCouponDiscount(reply.data)) {
          showInfoMessage(reply.message || t('cart.successCouponMessage'));
        }
      } else {
        refuse(reply.message || t('cart.failedCouponMessage'));
      }
    },
    { onError: (error) => refuse(parseErrorMessage(error)) },
  );

  return {
    codeValue,
    onCodeChange: setCodeValue,
    /** Why the last code was refused. */
    couponMessage,
    codeLoading,
    appliedCoupon,
    onApplyDiscount() {
      const code = codeValue.trim();
      if (code) validate(code);
    },
    onRemoveDiscount() {
      refuse('');
      setCodeValue('');
    },
  };
}
