import { IS_MYKET } from '#/core/http/editions';
import { t } from '#/texts/t';

/** Tells the buyer that the store of this edition gives no answer. */
export const createStoreFailure = () =>
  new Error(t('cart.storeUnreachable', { store: t(IS_MYKET ? 'cart.myket' : 'cart.cafebazaar') }));
