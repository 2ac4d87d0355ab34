import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { orderApi } from '#/core/api/orderApi';
import { HttpError } from '#/core/http/HttpError';
import type { RequestHandle } from '#/core/http/HttpService';
import { parseErrorMessage, showErrorMessage } from '#/core/messages';
import { checkPayment } from '#/core/order/checkPayment';
import type { Order } from '#/core/records/Order';
import { useAwaited } from '#/core/requests/useAwaited';
import { reportFailure } from '#/platform/crashReport';
import { t } from '#/texts/t';

export type OrderState = ReturnType<typeof useOrderReply>;

/** The order of a number; without one nothing is asked. */
export const useOrder = (id: number | undefined) =>
  useOrderReply(id ? orderApi.order(id) : null, {
    id,
    Msg: 'Failed to fetch orderDetails',
  });

type Validation = Parameters<typeof orderApi.validateOrder>[0];

/** The order once the server has checked its payment; without a validation nothing is asked. */
export function useValidateOrder(validation: Validation | null) {
  const [paidId, setPaidId] = useState<Validation['id']>();
  const state = useOrderReply(
    validation && describeCheck(validation, () => setPaidId(validation.id)),
    { id: validation?.id, Msg: 'Failed to fetch validate Order' },
  );
  /** The order may still be on its way then. */
  const isPaid = paidId !== undefined && paidId === validation?.id;
  return { ...state, isPaid };
}

function describeCheck(validation: Validation, onPaid: () => void): RequestHandle<{ data: Order }> {
  const call = orderApi.validateOrder(validation);
  return {
    ...call,
    requestCache: { ...call.requestCache, fetcher: () => checkPayment(validation, onPaid) },
  };
}

function useOrderReply(
  handle: RequestHandle<{ data: Order }> | null,
  { id, Msg }: { id: number | string | undefined; Msg: string },
) {
  const { key: screen } = useRoute();
  // The server may refuse to look at a payment twice. What it said of it first stands.
  const [told, { mutate, ...request }] = useAwaited(handle, ({ data }) => data);
  // To pay it, or for its invoice, an order needs its number, whether or not it tells it.
  const order = told ? { ...told, id: told.id ?? Number(id) } : null;

  const failure = request.failure ?? request.renewalFailure;
  const hasFailed = failure !== undefined;
  useEffect(() => {
    if (!hasFailed) return;
    showErrorMessage(parseErrorMessage(failure));
    const code = failure instanceof HttpError ? failure.error.code : 200;
    reportFailure(new Error(`${code} ${failure.message}`), { screen, Msg, id });
  }, [hasFailed, id]);

  return {
    /** Null until it has come. */
    order,
    /** Why it hasn't: no reply came, the server refused or sent none, or nobody knows its number. */
    failure: handle ? request.failure : { message: t('profile.unknownOrder') },
    reload: handle ? request.reload : undefined,
    /** Notes at once what the invoice has got; the server's own order follows. */
    changeOrder(changes: Pick<Order, 'mobile' | 'national_code'>) {
      mutate((current) =>
        current?.data ? { ...current, data: { ...current.data, ...changes } } : current,
      );
    },
  };
}
