/*
 * Checks how ReadingScrollView shifts its held child when a picture changes height, using made-up
 * screen positions in place of a real layout.
 */
import { act, render, screen } from '@testing-library/react-native';
import { use } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type HoldPlace, HoldPlaceContext } from './HoldPlaceContext';
import { ReadingScrollView } from './ReadingScrollView';

/**
 * Taken from the context as Picture renders, so that the test can call it the way a picture would.
 */
let holdPlace: HoldPlace;
function Picture() {
  holdPlace = use(HoldPlaceContext);
  return null;
}

const standingAt = (y: number, height: number) =>
  ({
    measureInWindow: (tell: (...place: number[]) => void) => tell(0, y, 300, height),
  }) as View;

test('a page moves by what a picture above the screen grows, and by nothing below that', () => {
  render(
    <ReadingScrollView>
      <Picture />
    </ReadingScrollView>,
  );
  const page = screen.UNSAFE_getByType(ScrollView);
  // The page's top edge is at 80, so a picture is above the screen if its bottom is at 80 or less.
  page.instance.getNativeScrollRef = () => standingAt(80, 600);
  const [held] = screen.UNSAFE_getAllByType(View).filter(({ props }) => props.style);
  const topOfHeld = () => StyleSheet.flatten(held?.props.style).top;
  const before = topOfHeld();

  // Its bottom is at -30, above the page. It goes from 170 to 2 * 300 = 600, a push of 430.
  act(() => holdPlace(standingAt(-200, 170), (width) => 2 * width));
  expect(topOfHeld()).toBe(before + 600 - 170);
  // Its bottom is at 150, within sight, so this call adds nothing.
  act(() => holdPlace(standingAt(-20, 170), (width) => 2 * width));
  // A picture may shrink, too: 300 / 3 = 100 replaces 170, which takes 70 back.
  act(() => holdPlace(standingAt(-700, 170), (width) => width / 3));
  expect(topOfHeld()).toBe(before + 600 - 170 + 100 - 170);
});
