import { act, fireEvent, render, screen } from '@testing-library/react-native';
import {
  Component,
  type PropsWithChildren,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useState,
} from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ContentBoundary } from '../layer/ContentBoundary';
import { AppText } from '../text/AppText';
import { ThemeProvider } from '../theme/ThemeProvider';
import { AppBottomSheet } from './AppBottomSheet';

jest.mock('@gorhom/bottom-sheet', () => ({
  BottomSheetModal: mockSheet,
  BottomSheetScrollView: ({ children }: SheetProps) => children,
  useBottomSheet: () => ({ close: () => mockCloseSheet() }),
}));

jest.mock('../layer/takeOverBackButton', () => ({
  takeOverBackButton: (onPress: () => void) => {
    mockPressBack = onPress;
    return () => {
      mockPressBack = undefined;
    };
  },
}));

interface SheetProps {
  ref: Ref<object>;
  onDismiss: () => void;
  children: ReactNode;
}

let mockPressBack: (() => void) | undefined;
let mockCloseSheet: () => void;

/** The real sheet opens only once it is measured. This one opens at once and tells of closing alike. */
function mockSheet({ ref, onDismiss, children }: SheetProps) {
  const [isOpen, setIsOpen] = useState(false);
  mockCloseSheet = () => {
    if (!isOpen) return;
    setIsOpen(false);
    onDismiss();
  };
  useImperativeHandle(ref, () => ({
    present: () => setIsOpen(true),
    close: () => mockCloseSheet(),
  }));
  return isOpen && children;
}

let hide: () => void;
const onDropBackPress = jest.fn(() => hide());

function Owner() {
  const [visible, setVisible] = useState(true);
  hide = () => setVisible(false);
  return (
    <AppBottomSheet visible={visible} onDropBackPress={onDropBackPress} title="sort">
      <AppText>newest</AppText>
    </AppBottomSheet>
  );
}

test.each([
  ['the close button', 2, () => fireEvent.press(screen.getByRole('button'))],
  ['the back button', 2, () => act(() => mockPressBack?.())],
  ['a drag or the backdrop', 1, () => act(() => mockCloseSheet())],
  ['its owner', 1, () => act(() => hide())],
])('closed by %s, a sheet calls its owner %i times', (_, times, close) => {
  onDropBackPress.mockClear();
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <ThemeProvider theme="light">
        <Owner />
      </ThemeProvider>
    </SafeAreaInsetsContext>,
  );
  expect(screen.getByText('newest')).toBeTruthy();
  close();
  expect(screen.queryByText('newest')).toBeNull();
  expect(onDropBackPress).toHaveBeenCalledTimes(times);
  expect(mockPressBack).toBeUndefined();
});

test("a content that can't be drawn stays in the boundary that the app gave", () => {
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
  expect(screen.getByText('try again')).toBeTruthy();
  expect(screen.getByText('the screen')).toBeTruthy();
});
