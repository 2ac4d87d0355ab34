/*
 * Runs the reader on fake timers through two messages, a failure and an answer that comes after
 * the end.
 */
import { readMessages } from './smsReader';

jest.unmock('#/platform/smsReader');

const mockReadMessage = jest.fn();
jest.mock('expo', () => ({
  // The arrow looks up `mockReadMessage` only when a message is read: this factory already runs
  // while the reader is imported, before the constant has its value.
  requireNativeModule: () => ({ readMessage: () => mockReadMessage() }),
}));

test('every message is handed over, with a rest after each failure, until the end', async () => {
  jest.useFakeTimers();
  mockReadMessage
    .mockResolvedValueOnce('first')
    .mockRejectedValueOnce(new Error('No service.'))
    .mockResolvedValueOnce('second')
    .mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 5000, 'too late')));
  const received: string[] = [];
  const end = readMessages((text) => received.push(text));

  // The failure follows the first message at once and starts the pause of 10 s: nothing new at 9
  // s, the second message by 11 s.
  await jest.advanceTimersByTimeAsync(9000);
  expect(received).toEqual(['first']);
  await jest.advanceTimersByTimeAsync(2000);
  expect(received).toEqual(['first', 'second']);

  // The fourth read began at 10 s and would answer at 15 s. Its text is dropped, and no fifth read
  // follows.
  end();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(received).toEqual(['first', 'second']);
  expect(mockReadMessage).toHaveBeenCalledTimes(4);
});
