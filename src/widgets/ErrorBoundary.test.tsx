/*
 * Checks that the boundary catches a failure to draw, reports it, and recovers on a press of its
 * button. A fake fetch first brings a reply that can't be drawn, then a good one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { http } from '#/core/http/http';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { useRequest } from '#/core/requests/useRequest';
import { ErrorBoundary } from './ErrorBoundary';
import { DesignSystemThemeProvider } from './older-kit/theme/DesignSystemThemeProvider';

/**
 * A string passes the `?.` but has no `join`, so the call throws while drawing. That is how the
 * first reply brings the part down.
 */
function Courses() {
  const { data } = useRequest(http.get<{ titles: string[] }>({ url: 'courses' }));
  return data && <Text>{data.titles?.join()}</Text>;
}

// The request cache stands outside the boundary in one case and inside in the other, where it is
// taken down along with the failed part.
test.each([
  [
    'a part',
    <RequestCacheProvider key="part">
      <ErrorBoundary name="Courses">
        <Courses />
      </ErrorBoundary>
    </RequestCacheProvider>,
  ],
  [
    'a frame that holds all requests',
    <ErrorBoundary key="frame" name="Courses">
      <RequestCacheProvider>
        <Courses />
      </RequestCacheProvider>
    </ErrorBoundary>,
  ],
])(
  '%s that fails is reported and drawn anew from a fresh reply, while the rest goes on',
  async (_, courses) => {
    // React logs errors that a boundary catches, which would fill the test's output.
    jest.spyOn(console, 'error').mockImplementation(() => {});
    let reply: object = { titles: 'none' };
    // Reads `reply` at each call, so a later change reaches the next request. Each needs a new
    // Response, as a body can be read only once.
    globalThis.fetch = async () => new Response(JSON.stringify(reply));
    render(
      <DesignSystemThemeProvider>
        {courses}
        <Text>the rest</Text>
      </DesignSystemThemeProvider>,
    );
    const retry = await screen.findByRole('button');
    expect(screen.getByText('the rest')).toBeTruthy();
    expect(globalThis.deviceLog).toContainEqual(
      expect.objectContaining({
        action: 'report',
        data: expect.objectContaining({
          screen: 'Courses',
          error: expect.stringContaining('join'),
        }),
      }),
    );

    // Must come before the press, which asks again. A reply kept in the cache would fail once
    // more, and "python" would never show.
    reply = { titles: ['python'] };
    fireEvent.press(retry);
    expect(await screen.findByText('python')).toBeTruthy();
  },
);
