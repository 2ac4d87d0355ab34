import { useState } from 'react';
import { useCartActions } from '#/cart/CartContext';
import { cartApi } from '#/core/api/cartApi';
import type { RequestHandle } from '#/core/http/HttpService';
import { showInfoMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';

/** The coupon of an order: what is typed, what the server said of it last, and the two calls. */
export function useCoupon() {
  const { mutateCheckout } = useCartActions();
  const [codeValue, setCodeValue] = useState('');
  const [couponMessage, setCouponMessage] = useState({ message: '', isErr: false });

  const carryOut = async (call: RequestHandle) => {
    const { status, message = '' } = await call.fetch();
    // The message and the amounts change together.
    const detail = status ? await mutateCheckout() : null;
    setCouponMessage({ message, isErr: !status });
    // Only a coupon that takes something off has its place on the page, and with it these words.
    if (status && !detail?.financial?.coupon_amount) showInfoMessage(message);
  };
  const report = (Msg: string) => (data: string) => ({ screen: 'Payment Screen', Msg, data });

  const { run: addDiscount, isRunning: isAdding } = useAction(
    (code: string) => carryOut(cartApi.addDiscount(code)),
    { report: report('Validate Coupon Failed') },
  );
  const { run: removeDiscount, isRunning: isRemoving } = useAction(
    (code: string) => carryOut(cartApi.removeDiscount(code)),
    { report: report('Delete Coupon Failed') },
  );

  return {
    codeValue,
    onCodeChange: setCodeValue,
    couponMessage,
    onApplyDiscount: () => addDiscount(codeValue),
    onRemoveDiscount: removeDiscount,
    codeLoading: isAdding || isRemoving,
  };
}
