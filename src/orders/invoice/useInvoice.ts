import { useState } from 'react';
import { orderApi } from '#/core/api/orderApi';
import { accepted } from '#/core/http/accepted';
import { useAction } from '#/core/requests/useAction';
import { useLatestCallback } from '#/core/useLatestCallback';
import { useSheets } from '#/widgets/sheets/useSheets';
import { useOpenReply } from '../order/useOpenReply';
import type { OrderState } from '../order/useOrder';

/** What the official invoice still needs, in the order of asking. */
type InvoiceStep = 'mobile' | 'code' | 'nationalCode';

const SECONDS_TO_RESEND = 120;

export type Invoice = ReturnType<typeof useInvoice>;

/** Leads to an order's official invoice, and asks on the way for what the server lacks. */
export function useInvoice({ order, changeOrder }: OrderState) {
  const openReply = useOpenReply();
  const { sheet: step, open: ask, close, propsOf } = useSheets<InvoiceStep>();
  const [mobile, setMobile] = useState('');
  const [remainTime, setRemainTime] = useState<number>();

  /** Whoever has closed the sheet before the answer came is asked for nothing more. */
  const goOn = useLatestCallback((next: InvoiceStep) => {
    if (step) ask(next);
  });

  const open = useAction(async () => {
    if (!order) return;
    setMobile('');
    // Only 0 means missing: a field that isn't there asks for nothing.
    if (order.mobile === 0) ask('mobile');
    else if (order.national_code === 0) ask('nationalCode');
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
    close();
  });

  return {
    open,
    propsOf,
    mobile,
    remainTime,
    submitMobile,
    submitCode,
    submitNationalCode,
    editMobile: () => goOn('mobile'),
  };
}
