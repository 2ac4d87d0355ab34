import { createContext, useContext } from 'react';
import type { CartProduct } from '#/core/records/CartProduct';
import type { CheckoutDetail } from '#/core/records/CheckoutDetail';
import type { StaticData } from '#/core/records/StaticData';
import type { Failure } from '#/core/requests/Failure';

/** The checkout lists its own lines, which may differ from the cart's. */
export type CartMode = 'cart' | 'checkout';

/** None of these rejects: what went wrong is shown, and the answer is false, as for a page that was left. */
export interface CartActions {
  setCurrentCartType(mode: CartMode): void;
  addItem(id: number, showMsg?: boolean): Promise<boolean>;
  removeItem(id: number): Promise<boolean>;
  /** Something was paid: takes the courses out, and asks for what is left and for the credit. */
  settle(paidIds: readonly number[]): void;
  preRegister(id: number): Promise<boolean>;
  registerFree(id: number): Promise<boolean>;
  /** Fetches the checkout anew; null when it didn't come, and then nothing outdated is left to pay by. */
  mutateCheckout(): Promise<CheckoutDetail | null>;
  setIsPlaying(isPlaying: boolean): void;
  /** Asks anew for the list of the mode. */
  reload(): void;
}

interface CartState {
  cart: CartProduct[];
  isLoading: boolean;
  /** Why there is no list to show: no reply came, or the server refused or sent nothing. */
  failure?: Failure;
  checkoutDetail: CheckoutDetail | null;
  cartType: CartMode;
  notice: string;
  /** A video plays; nobody is asked for a review then. */
  isPlaying: boolean;
  captchaAvailable: boolean;
  staticData: StaticData | null;
}

export type CartValue = CartState & CartActions;

const notImplemented = () => {
  throw new Error('Not Implemented');
};

const initialActions: CartActions = {
  setCurrentCartType: notImplemented,
  addItem: notImplemented,
  removeItem: notImplemented,
  settle: notImplemented,
  preRegister: notImplemented,
  registerFree: notImplemented,
  mutateCheckout: notImplemented,
  setIsPlaying: notImplemented,
  reload: notImplemented,
};

export const initialContextState: CartValue = {
  cart: [],
  isLoading: false,
  checkoutDetail: null,
  cartType: 'cart',
  notice: '',
  isPlaying: false,
  captchaAvailable: false,
  staticData: null,
  ...initialActions,
};

export const CartContext = createContext<CartValue>(initialContextState);
export const CartActionsContext = createContext<CartActions>(initialActions);
/** Stands for the cart until the server has told what is in it. */
export const UNKNOWN_IDS: ReadonlySet<number> = new Set();
export const CartIdsContext = createContext(UNKNOWN_IDS);

export const useCart = () => useContext(CartContext);
/** For those who only act: not redrawn when the cart changes. */
export const useCartActions = () => useContext(CartActionsContext);
/** For those who only ask what is in the cart. */
export const useCartIds = () => useContext(CartIdsContext);
