/*
 * Tests how a bottom sheet closes, comes back, and deals with the keyboard and with broken
 * content. The sheet library, the portal and the back button are replaced by mocks that leave
 * handles in module variables, through which a test can press back or drag the sheet shut. `Owner`
 * holds `visible` as a screen would and hands out its setter as `show`. Time is faked, so a slide
 * ends only when a test moves the clock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import {
  Component,
  type PropsWithChildren,
  type Ref,
  useEffect,
  useImperativeHandle,
  useState,
} from 'react';
import { Keyboard } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ContentBoundary } from '../layer/ContentBoundary';
import { AppText } from '../text/AppText';
import { ThemeProvider } from '../theme/theme';
import { AppBottomSheet } from './AppBottomSheet';

jest.mock('@gorhom/portal', () => ({ Portal: ({ children }: PropsWithChildren) => children }));

// Jest lifts these calls above the imports and lets a factory use outer variables only if their
// names begin with `mock`. `mockSheet` is a function declaration, so it already exists when the
// factory runs.
jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  default: mockSheet,
  useBottomSheetModalInternal: () => ({ hostName: 'layers' }),
  BottomSheetScrollView: ({ children }: PropsWithChildren) => children,
  // The arrow looks up `mockCloseSheet` at the time of the call, since it is set only when the
  // sheet renders.
  useBottomSheet: () => ({ close: () => mockCloseSheet() }),
}));

jest.mock('../layer/takeOverBackButton', () => ({
  takeOverBackButton: (onPress: () => void) => {
    mockPressBack = onPress;
    // The release empties the handle, so a test can tell from `undefined` that the back button was
    // given back.
    return () => {
      mockPressBack = undefined;
    };
  },
}));

interface SheetProps extends PropsWithChildren {
  ref: Ref<object>;
  animatedIndex: SharedValue<number>;
  onAnimate: (from: number, to: number) => void;
}

let mockPressBack: (() => void) | undefined;
let mockCloseSheet: () => void;

/** The real sheet rises only once it is measured. This one stands at once and tells of closing alike. */
function mockSheet({ ref, animatedIndex, onAnimate, children }: SheetProps) {
  useEffect(() => animatedIndex.set(0), [animatedIndex]);
  const close = () => {
    // A second close while the sheet is already down is ignored, so `onAnimate` tells of each
    // closing once.
    if (animatedIndex.get() < 0) return;
    animatedIndex.set(-1);
    onAnimate(0, -1);
  };
  mockCloseSheet = close;
  useImperativeHandle(ref, () => ({ close }));
  return children;
}

const slideAway = () => act(() => jest.advanceTimersByTime(100));

let show: (visible: boolean) => void;
/**
 * Hides the sheet as a real owner would, so the tests also cover the change of `visible` that
 * follows the call.
 */
const onDropBackPress = jest.fn(() => show(false));

function Owner() {
  const [visible, setVisible] = useState(true);
  show = setVisible;
  return (
    <AppBottomSheet visible={visible} onDropBackPress={onDropBackPress} title="sort">
      <AppText>newest</AppText>
    </AppBottomSheet>
  );
}

const renderOwner = () =>
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <ThemeProvider theme="light">
        <Owner />
      </ThemeProvider>
    </SafeAreaInsetsContext>,
  );

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the counted calls but keeps the implementation, which `mockReset` would drop.
  onDropBackPress.mockClear();
});

// Each row has the way of closing, the expected number of calls to the owner, and the action
// itself. The count is taken after the slide, so it covers the whole closing.
test.each([
  ['the close button', 2, () => fireEvent.press(screen.getByRole('button'))],
  ['the back button', 2, () => act(() => mockPressBack?.())],
  ['a drag or the backdrop', 1, () => act(() => mockCloseSheet())],
  ['its owner', 1, () => act(() => show(false))],
])('closed by %s, a sheet calls its owner %i times', (_, times, close) => {
  renderOwner();
  expect(screen.getByText('newest')).toBeTruthy();
  close();
  // Checked before the clock moves: the back button must be free as soon as closing begins, not
  // when the slide ends.
  expect(mockPressBack).toBeUndefined();
  slideAway();
  expect(screen.queryByText('newest')).toBeNull();
  expect(onDropBackPress).toHaveBeenCalledTimes(times);
});

test('a sheet that is asked for while the last one slides away comes, and stays', () => {
  renderOwner();
  act(() => show(false));
  // Comes before any time has passed, so the first closing is still under way. If its end were not
  // called off, `slideAway` would take the new sheet away and tell the owner.
  act(() => show(true));
  slideAway();
  expect(screen.getByText('newest')).toBeTruthy();
  expect(onDropBackPress).not.toHaveBeenCalled();
});

test('the keyboard of the page goes before a sheet comes', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  renderOwner();
  expect(dismiss).toHaveBeenCalledTimes(1);
});

test("a content that can't be drawn stays in the boundary that the app gave", () => {
  // React logs an error even when a boundary catches it; this keeps the expected one out of the
  // test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  class Boundary extends Component<PropsWithChildren> {
    override state = { hasFailed: false };
    static getDerivedStateFromError = () => ({ hasFailed: true });
    override render = () =>
      this.state.hasFailed ? <AppText>try again</AppText> : this.props.children;
  }
  const Broken = () => {
    throw new Error('no title');
  };
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <ThemeProvider theme="light">
        <ContentBoundary value={Boundary}>
          <AppText>the screen</AppText>
          <AppBottomSheet visible>
            <Broken />
          </AppBottomSheet>
        </ContentBoundary>
      </ThemeProvider>
    </SafeAreaInsetsContext>,
  );
  // The fallback shows that the given boundary caught the error. The text beside the sheet must
  // still stand, which it would not if the error had reached a boundary around the whole screen.
  expect(screen.getByText('try again')).toBeTruthy();
  expect(screen.getByText('the screen')).toBeTruthy();
});
