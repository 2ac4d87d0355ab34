import type { cartApi } from '#/core/api/cartApi';
import type { Buyer } from '#/core/records/CheckoutDetail';

type Payment = Parameters<typeof cartApi.pay>[0];

interface Choices {
  useWallet: boolean;
  useSnappPay: boolean;
}

const buyerOf = ({ first_name, last_name, billing_phone }: Buyer) => ({
  first_name,
  last_name,
  mobile: billing_phone ?? '',
});

/** What the server is told to take the money from. It knows the amounts itself. */
export const createPayment = (user: Buyer, { useWallet, useSnappPay }: Choices): Payment => ({
  use_credit: useWallet,
  use_ApWallet: false,
  use_ApDirectDebit: false,
  Ap_wallet_credit: '0',
  ...buyerOf(user),
  directDebit_Amount: 0,
  use_SnapPay: useSnappPay,
});

/** The same where an app store takes the money, all of it. */
export const createStorePayment = (user: Buyer): Payment => ({
  directDebit_Amount: 0,
  Ap_wallet_credit: '',
  use_ApDirectDebit: false,
  use_credit: false,
  use_ApWallet: false,
  ...buyerOf(user),
});

/** What the buyer has to do before the order can be paid. */
export type BillingGap = 'fill_billing_info' | 'verify_phone_number';

export function findBillingGap({
  billing_phone,
  is_mobile_optional,
  is_mobile_confirmed,
}: Buyer = {}): BillingGap | undefined {
  if (is_mobile_optional) return;
  if (!billing_phone) return 'fill_billing_info';
  if (!is_mobile_confirmed) return 'verify_phone_number';
}
