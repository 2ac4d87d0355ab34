import { useState } from 'react';
import { orderApi } from '#/core/api/orderApi';
import { accepted } from '#/core/http/accepted';
import { useAction } from '#/core/requests/useAction';
import { useOpenReply } from '../order/useOpenReply';
import type { OrderState } from '../order/useOrder';

/** What the official invoice still needs, in the order of asking. */
type InvoiceStep = 'mobile' | 'code' | 'nationalCode';

const SECONDS_TO_RESEND = 120;

export type Invoice = ReturnType<typeof useInvoice>;

/** Leads to an order's official invoice, and asks on the way for what the server lacks. */
export function useInvoice({ order, changeOrder }: OrderState) {
  const openReply = useOpenReply();
  const [step, setStep] = useState<InvoiceStep | null>(null);
  const [mobile, setMobile] = useState('');
  const [remainTime, setRemainTime] = useState<number>();

  /** Whoever has closed the sheet before the answer came is asked for nothing more. */
  const goOn = (next: InvoiceStep | null) => setStep((current) => current && next);

  const open = useAction(async () => {
    if (!order) return;
    // Only 0 means missing: a field that isn't there asks for nothing.
    if (order.mobile === 0) setStep('mobile');
    else if (order.national_code === 0) setStep('nationalCode');
    else await openReply(await orderApi.getFactor(order.id).fetch(), ({ data }) => data?.url);
  });

  const submitMobile = useAction(async (number: string) => {
    setMobile(number);
    // The countdown starts anew only for another time than before.
    setRemainTime(undefined);
    const { remain_time } = accepted(await orderApi.submitMobile(number).fetch());
    setRemainTime(Number(remain_time) || SECONDS_TO_RESEND);
    goOn('code');
  });

  const submitCode = useAction(async (code: string) => {
    accepted(await orderApi.verifyMobile({ mobile, code }).fetch());
    changeOrder({ mobile: 1 });
    goOn('nationalCode');
  });

  const submitNationalCode = useAction(async (code: string) => {
    accepted(await orderApi.submitNationalCode(code).fetch());
    changeOrder({ national_code: 1 });
    goOn(null);
  });

  return {
    open,
    step,
    mobile,
    remainTime,
    submitMobile,
    submitCode,
    submitNationalCode,
    editMobile: () => goOn('mobile'),
    /** A sheet reports its end also when the next one has taken its place. */
    close: (left: InvoiceStep) => setStep((current) => (current === left ? null : current)),
  };
}
