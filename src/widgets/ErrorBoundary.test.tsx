import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ErrorBoundary } from './ErrorBoundary';
import { DesignSystemThemeProvider } from './theme/DesignSystemThemeProvider';

test('a part that fails is reported and drawn again on demand, while the rest goes on', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let reply: { title: string } | undefined;
  const Part = () => <Text>{(reply as { title: string }).title}</Text>;
  render(
    <DesignSystemThemeProvider>
      <ErrorBoundary name="Courses">
        <Part />
      </ErrorBoundary>
      <Text>the rest</Text>
    </DesignSystemThemeProvider>,
  );
  expect(screen.getByText('the rest')).toBeTruthy();
  expect(globalThis.deviceLog).toContainEqual(
    expect.objectContaining({
      action: 'report',
      data: expect.objectContaining({ screen: 'Courses', error: expect.stringContaining('title') }),
    }),
  );

  reply = { title: 'newest courses' };
  fireEvent.press(screen.getByRole('button'));
  await waitFor(() => expect(screen.getByText('newest courses')).toBeTruthy());
});
