import { useState } from 'react';

/** A state that its owner holds when it passes `value`, and that the component holds otherwise. */
export function useOwnState<Value>(
  value: Value | undefined,
  initialValue: Value,
  onChange?: (value: Value) => void,
): [Value, (value: Value) => void] {
  const [ownValue, setOwnValue] = useState(initialValue);

  const change = (newValue: Value) => {
    if (value === undefined) setOwnValue(newValue);
    onChange?.(newValue);
  };
  return [value ?? ownValue, change];
}
