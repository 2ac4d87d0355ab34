import { renderHook } from '@testing-library/react-native';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { useAcceptedReply } from './useAcceptedReply';

test('a refusal leaves what was said about the same before, unless that is gone', () => {
  const first = { status: true, message: 'first' };
  const second = { status: true, message: 'second' };
  const refusal = { status: false };
  const steps: [reply: ApiResponse | undefined, subject: string, shown: ApiResponse | undefined][] =
    [
      [refusal, 'a', undefined],
      [first, 'a', first],
      [refusal, 'a', first],
      [second, 'a', second],
      [refusal, 'b', undefined],
      [first, 'b', first],
      [undefined, 'b', undefined],
      [refusal, 'b', undefined],
    ];

  let [reply, subject] = [steps[0]?.[0], ''];
  const { result, rerender } = renderHook(() => useAcceptedReply(reply, subject));
  for (const step of steps) {
    [reply, subject] = step;
    rerender({});
    expect(result.current).toBe(step[2]);
  }
});
