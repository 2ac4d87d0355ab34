/*
 * Lets cards work in the gallery without the app's real navigation, sign-in or cart, by giving
 * them fixed contexts. Navigation actions appear as snacks, and cart actions succeed after a short
 * wait.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { showSnack } from 'design-system';
import type { PropsWithChildren } from 'react';
import { CartActionsContext, CartIdsContext, initialContextState } from '#/cart/CartContext';
import { AuthContext, initialState } from '#/core/auth/useAuth';

export const inform = (text: string) => showSnack({ text });
const navigation = {
  // A card that uses a further navigation method needs it added here, since the cast keeps the
  // compiler from asking for it.
  dispatch: ({ type, payload }: { type: string; payload?: object }) =>
    inform(`${type} ${JSON.stringify(payload)}`),
  isFocused: () => true,
  addListener: () => () => {},
} as unknown as NavigationProp<ParamListBase>;

/**
 * Waits 0.8 seconds before reporting success, so a card's pending state can be seen.
 */
const answer = async () => {
  await new Promise((resolve) => setTimeout(resolve, 800));
  return true;
};
const cartActions = {
  ...initialContextState,
  addItem: answer,
  registerFree: answer,
  preRegister: answer,
};
const cartIds = new Set([7]);

export const USERS = ['guest', 'signed in', 'subscriber'] as const;

/** What a card needs around it: a user, a cart and somewhere to go. */
export function CardSurroundings({
  user = 'guest',
  children,
}: PropsWithChildren<{ user?: (typeof USERS)[number] }>) {
  // `guest` sets both flags to false, `signed in` only the first to true, `subscriber` both.
  const auth = {
    ...initialState,
    isLoggedIn: user !== 'guest',
    isSubscriptionActive: user === 'subscriber',
  };
  return (
    <NavigationContext value={navigation}>
      <AuthContext value={auth}>
        <CartActionsContext value={cartActions}>
          <CartIdsContext value={cartIds}>{children}</CartIdsContext>
        </CartActionsContext>
      </AuthContext>
    </NavigationContext>
  );
}
