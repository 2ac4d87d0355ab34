/*
 * Tests the two frames that show web content, `HtmlFrame` and `WebFrame`, against a fake
 * `WebView`. The fake renders a plain view that carries the props it was given, so a test fires
 * native events at `page()` and reads props back from it. `mockOpened` counts how often a web view
 * is mounted, and `mockInject` records the scripts sent into it. Names begin with `mock` because
 * Jest lifts `jest.mock` above the imports and lets its factory use only such outer variables.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'design-system';
import { BackHandler } from 'react-native';
import { HtmlFrame } from './HtmlFrame';
import { WebFrame } from './WebFrame';

const mockInject = jest.fn();
const mockOpened = jest.fn();
jest.mock('react-native-webview', () => {
  const { useEffect, useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    WebView({ ref, ...props }: { ref: never }) {
      useImperativeHandle(ref, () => ({ injectJavaScript: mockInject }));
      // The empty dependency list makes this run once per mount, so a view that is thrown away and
      // made anew counts again, and a mere render does not.
      useEffect(() => mockOpened(), []);
      return <View testID="page" {...props} />;
    },
  };
});

/** What is known of the phone's web view, and what asking brings. */
const mockVersion = { known: 99 as number | undefined, read: 99 };
jest.mock('./systemWebView', () => ({
  getWebViewVersion: () => mockVersion.known,
  readWebViewVersion: async () => mockVersion.read,
}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
const page = () => screen.getByTestId('page');

test('a page whose process was ended is opened anew, unless it goes on ending itself', () => {
  render(<HtmlFrame html="<p>متن</p>" onMessage={() => {}} />);
  const end = (didCrash: boolean) =>
    fireEvent(page(), 'renderProcessGone', { nativeEvent: { didCrash } });
  // One mount at first and five after these ends make six.
  for (let time = 0; time < 5; time++) end(false);
  expect(mockOpened).toHaveBeenCalledTimes(6);
  // Of nine crashes in a row only three bring a new page, from six to nine; after that the frame
  // gives up.
  for (let time = 0; time < 9; time++) end(true);
  expect(mockOpened).toHaveBeenCalledTimes(9);
});

test.each([0, 57, 58])(
  'a phone with version %d of the web view shows the page or a word',
  async (version) => {
    // With no version known at once, the frame has to wait for the read one.
    Object.assign(mockVersion, { known: undefined, read: version });
    const onUnfit = jest.fn();
    render(<HtmlFrame html="<p>متن</p>" onMessage={() => {}} onUnfit={onUnfit} />, {
      wrapper: ThemeProvider,
    });
    expect(mockOpened).not.toHaveBeenCalled();
    // Lets the promise of `readWebViewVersion` settle and its state reach the screen.
    await act(async () => {});
    expect(mockOpened).toHaveBeenCalledTimes(version === 58 ? 1 : 0);
    expect(screen.queryAllByText(/System WebView/)).toHaveLength(version === 58 ? 0 : 1);
    expect(onUnfit).toHaveBeenCalledTimes(version === 58 ? 0 : 1);
    // `clearAllMocks` does not touch this plain object, so the later tests need it put back.
    mockVersion.known = 99;
  },
);

test("a frame within a page, which may be anybody's, tells the app nothing", () => {
  const hear = jest.fn();
  render(<HtmlFrame html="<iframe></iframe>" onMessage={hear} />);
  for (const url of ['https://example.com', 'null', 'about:blank']) {
    fireEvent(page(), 'message', { nativeEvent: { url, data: '{}' } });
  }
  // Two of the three messages get through.
  expect(hear).toHaveBeenCalledTimes(2);
});

test('a text longer than the screen is left to the graphics chip once its page stands still', () => {
  render(<HtmlFrame html="<p>متن</p>" onMessage={() => {}} />);
  const layOut = (height: number) =>
    fireEvent(page(), 'layout', { nativeEvent: { layout: { height } } });
  layOut(5000);
  expect(page().props.androidLayerType).toBe('software');
  // The layer changes only after the height has been left alone for a while; the next layout
  // brings the software layer back at once.
  act(() => jest.advanceTimersByTime(500));
  expect(page().props.androidLayerType).toBe('none');
  layOut(300);
  expect(page().props.androidLayerType).toBe('software');
});

test('back leaves the full screen of a film, and only then the lesson', () => {
  const remove = jest.fn();
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
  render(<WebFrame address="https://example.com/film" />);
  expect(listen).not.toHaveBeenCalled();

  fireEvent(page(), 'message', { nativeEvent: { data: 'full screen' } });
  // Takes the second argument of the first `addEventListener` call, the handler for the back
  // button. Its `true` tells the system that the press has been dealt with.
  const [[, pressBack] = []] = listen.mock.calls;
  act(() => expect(pressBack?.({} as never)).toBe(true));
  expect(mockInject).toHaveBeenCalledWith(expect.stringContaining('exitFullscreen'));
  expect(remove).toHaveBeenCalled();
});
