/*
 * Plays a phone that keeps its last link until it is cleared, and checks that each link is given
 * once: by `takeLink` when nobody listened, or else by the subscription.
 */
import { subscribeToLinks, takeLink } from './links';

// The phone remembers the last link, whether or not anybody listened when it came.
const mockPhone = { link: null as string | null, tell: () => {} };
jest.mock('expo-linking', () => ({
  getLinkingURL: () => mockPhone.link,
  clearInitialURL() {
    mockPhone.link = null;
  },
  addEventListener(_type: 'url', tell: typeof mockPhone.tell) {
    mockPhone.tell = tell;
    return { remove() {} };
  },
}));

function comeBackBy(url: string) {
  // The link has to be there first, as the listener reads it as soon as it is told.
  mockPhone.link = url;
  mockPhone.tell();
}

test('the way back from the bank is followed once, whether the app was closed meanwhile or not', () => {
  comeBackBy('sorvenda://orders?id=15');
  expect(takeLink()).toBe('sorvenda://orders?id=15');
  expect(takeLink()).toBeNull();

  const follow = jest.fn();
  comeBackBy('sorvenda://orders?id=16');
  subscribeToLinks(follow);
  // The system speaks up late: link 16 was taken on subscribing, so this finds null and follows
  // nothing.
  mockPhone.tell();
  comeBackBy('sorvenda://orders?id=17');
  expect(follow.mock.calls).toEqual([['sorvenda://orders?id=16'], ['sorvenda://orders?id=17']]);
  expect(takeLink()).toBeNull();
});
