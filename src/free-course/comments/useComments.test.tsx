/*
 * Checks when useComments takes over new replies: a renewal must leave the list alone during a
 * visit, and a later visit must show the new one. The real hook runs against a fake fetch and fake
 * timers.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { renewReplies } from '#/core/requests/renewals';
import { useComments } from './useComments';

jest.useFakeTimers();

/**
 * Read at the moment of each fetch, so assigning it changes the next reply but none already given.
 */
let messages: string[];
// Any request gets this answer. Ids are positions, so a comment's id shifts when another is put
// before it.
globalThis.fetch = jest.fn(async () => {
  const data = messages.map((message, id) => ({ id, message }));
  return new Response(JSON.stringify({ status: true, data }));
});

const navigation = { isFocused: () => true } as NavigationProp<ParamListBase>;
const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContext value={navigation}>{children}</NavigationContext>
);
/**
 * Runs ten seconds of fake time inside act, so pending timers, promises and state updates finish
 * before a check.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(10_000));

/**
 * read looks at result.current anew with each call; a list saved earlier would miss later renders.
 */
async function visit() {
  const { result, unmount } = renderHook(() => useComments({ id: 1058 }), { wrapper });
  await settle();
  return { read: () => result.current.comments.map(({ message }) => message), leave: unmount };
}

test('comments stay as they are while somebody reads them, and are new with the next visit', async () => {
  messages = ['خوب بود'];
  const first = await visit();
  messages = ['عالی بود', 'خوب بود'];
  renewReplies({ isBackOnline: true });
  await settle();
  expect(first.read()).toEqual(['خوب بود']);
  first.leave();

  const next = await visit();
  expect(next.read()).toEqual(['عالی بود', 'خوب بود']);
});
