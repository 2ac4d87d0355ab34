import { type PropsWithChildren, useEffect, useState } from 'react';
import { useSWRConfig } from 'swr';
import { cartApi } from '#/core/api/cartApi';
import { commonApi } from '#/core/api/commonApi';
import { orderApi } from '#/core/api/orderApi';
import { useAuth } from '#/core/auth/useAuth';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { isCanceled } from '#/core/http/HttpError';
import type { RequestHandle } from '#/core/http/HttpService';
import { isRecord } from '#/core/http/isRecord';
import { parseErrorMessage, showErrorMessage, showInfoMessage } from '#/core/messages';
import { notePage } from '#/core/navigation/notePage';
import { noteOwnCourseChange } from '#/core/product/ownCourseChanges';
import type { CartProduct } from '#/core/records/CartProduct';
import type { CheckoutDetail } from '#/core/records/CheckoutDetail';
import { useRequest } from '#/core/requests/useRequest';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import { useLatestCallback } from '#/core/useLatestCallback';
import {
  type CartActions,
  CartActionsContext,
  CartContext,
  CartIdsContext,
  type CartMode,
  UNKNOWN_IDS,
} from './CartContext';

const NO_LINES: CartProduct[] = [];

/**
 * The whole app stands on them. Once one was removed the server may send the others by their places; whatever
 * else comes counts as none.
 */
function readLines(lines?: CartProduct[] | Record<string, CartProduct>): CartProduct[] {
  if (Array.isArray(lines)) return lines;
  return isRecord(lines) ? Object.values(lines).filter(isRecord) : NO_LINES;
}

function readCheckout(reply?: ApiResponse<{ data: CheckoutDetail }>): CheckoutDetail | null {
  if (!reply?.status || !reply.data) return null;
  const { products, ...detail } = reply.data;
  return { ...detail, products: products && readLines(products) };
}

/**
 * Sends a cart or order call and tells the user the outcome in the server's words. True leads on, so
 * it is only given to the page that asked, while that is in view.
 */
async function carryOut<Body>(
  call: RequestHandle<Body>,
  onAccepted?: (reply: ApiResponse<Body>) => void,
  isSuccessShown = true,
): Promise<boolean> {
  const isInView = notePage();
  try {
    const reply = await call.fetchInBackground();
    if (!reply.status) {
      if (reply.message) showErrorMessage(reply.message);
      return false;
    }
    onAccepted?.(reply);
    if (isSuccessShown) showInfoMessage(reply.message);
    return isInView();
  } catch (error) {
    if (!isCanceled(error)) showErrorMessage(parseErrorMessage(error));
    return false;
  }
}

export function CartProvider({ children }: PropsWithChildren) {
  const { isLoggedIn } = useAuth();
  const { mutate } = useSWRConfig();
  const [requestedMode, setRequestedMode] = useState<CartMode>('cart');
  const [cartType, setCartType] = useState<CartMode>('cart');
  const [isPlaying, setIsPlaying] = useState(false);
  const [captchaAvailable, setCaptchaAvailable] = useState(false);

  const needsCheckout = isLoggedIn && (requestedMode === 'checkout' || cartType === 'checkout');
  const layout = useRequestImmutable(commonApi.layout(), { revalidateIfStale: true });
  const captcha = useRequestImmutable(commonApi.captcha(), { revalidateIfStale: true });
  const staticData = useRequestImmutable(commonApi.static(), { revalidateIfStale: true });
  const checkout = useRequest(needsCheckout ? cartApi.checkoutDetail() : null);
  const notice = useRequestImmutable(
    isLoggedIn && requestedMode === 'checkout' ? commonApi.pageNotice('checkout') : null,
    { shouldRetryOnError: true },
  );

  // The list changes over only when the request that feeds the new mode has settled,
  // so that neither it nor the badge flashes empty in between.
  const isFedByCheckout = requestedMode === 'checkout' && (isLoggedIn || checkout.isLoading);
  const feed = isFedByCheckout ? checkout : layout;
  const isBusy = feed.isValidating;
  const nextMode = isLoggedIn ? requestedMode : 'cart';
  useEffect(() => {
    if (!isBusy) setCartType(nextMode);
  }, [isBusy, nextMode]);

  const captchaSetting = captcha.data?.data?.captcha;
  useEffect(() => {
    if (captchaSetting !== undefined) setCaptchaAvailable(captchaSetting);
  }, [captchaSetting]);

  const checkoutDetail = isLoggedIn ? readCheckout(checkout.data) : null;
  const cartLines = layout.data?.status ? layout.data.data?.cart : undefined;
  const sentLines = cartType === 'checkout' ? checkoutDetail?.products : cartLines;
  const cart = readLines(sentLines);
  const lines = sentLines && cart;

  /**
   * Starts from the newest list: several calls may be under way. The cart's own is changed in either
   * mode: on the way back from the checkout it may still be coming as it was before.
   */
  const changeLines = useLatestCallback((change: (lines: CartProduct[]) => CartProduct[]) => {
    layout.mutate((reply) => {
      if (!reply?.status) return reply;
      return { ...reply, data: { ...reply.data, cart: change(readLines(reply.data?.cart)) } };
    });
    if (cartType === 'checkout') {
      checkout.mutate((reply) => {
        if (!reply?.status) return reply;
        return {
          ...reply,
          data: { ...reply.data, products: change(readLines(reply.data?.products)) },
        };
      });
    } else {
      // Another cart costs something else.
      mutate(cartApi.checkoutDetail().requestCache.key(), undefined);
    }
  });

  const mutateCheckout = useLatestCallback(async () => {
    const ask = () => cartApi.checkoutDetail().requestCache.fetcher();
    // The amounts have changed: better none than the old ones. The cache asks again by itself.
    const forget = () => void checkout.mutate(undefined);
    const reply = await checkout.mutate(ask, { revalidate: false }).catch(forget);
    return readCheckout(reply);
  });

  const reload = useLatestCallback(() => feed.mutate(undefined, { revalidate: true }));

  // Held in a state: whoever only acts on the cart is never redrawn by it.
  const [actions] = useState<CartActions>({
    setCurrentCartType: setRequestedMode,
    addItem: (id, showMsg) =>
      carryOut(
        cartApi.add(id),
        ({ data }) => changeLines((lines) => data?.products ?? lines),
        showMsg,
      ),
    removeItem: (id) =>
      carryOut(cartApi.remove(id), () =>
        changeLines((lines) => {
          const place = lines.findIndex((line) => line.id === id);
          return lines.filter((_, index) => index !== place);
        }),
      ),
    settle: (paidIds) => changeLines((lines) => lines.filter(({ id }) => !paidIds.includes(id))),
    preRegister: (id) => carryOut(orderApi.preRegister(id)),
    registerFree: (id) => carryOut(orderApi.registerFree(id), () => noteOwnCourseChange(id)),
    mutateCheckout,
    setIsPlaying,
    reload,
  });

  const failure = feed.error ?? (feed.data?.status && feed.data.data ? undefined : feed.data);
  const ids = lines ? new Set(lines.map((line) => line.id)) : UNKNOWN_IDS;

  return (
    <CartActionsContext value={actions}>
      <CartIdsContext value={ids}>
        <CartContext
          value={{
            cart,
            isLoading: isBusy && !lines,
            failure: lines ? undefined : failure,
            checkoutDetail,
            cartType,
            notice: (notice.data?.status && notice.data.data?.message) || '',
            isPlaying,
            captchaAvailable,
            staticData: (staticData.data?.status && staticData.data.data) || null,
            ...actions,
          }}
        >
          {children}
        </CartContext>
      </CartIdsContext>
    </CartActionsContext>
  );
}
