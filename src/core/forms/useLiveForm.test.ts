/*
 * Checks when a form reveals its errors and when it gives up what was typed. Both tests render the
 * hook with a good name and an empty city, change it inside `act`, and read `result.current`
 * afresh, since a render hands out new values and functions.
 */
import { act, renderHook } from '@testing-library/react-native';
import { required } from './required';
import { useLiveForm } from './useLiveForm';

const REQUIRED = 'لطفا این فیلد را تکمیل کنید';

function openForm() {
  const { result, rerender } = renderHook(
    (stored: { name: string; city: string }) =>
      useLiveForm(stored, { name: required, city: required }),
    { initialProps: { name: 'سارا', city: '' } },
  );
  const errors = () => [
    result.current.field('name').errorMessage,
    result.current.field('city').errorMessage,
  ];
  return { result, rerender, errors };
}

test('a field tells what is wrong once it is edited, all of them once they are checked', () => {
  const { result, errors } = openForm();
  const focused: string[] = [];
  // Registered in the opposite order to the rules, so that the focus on the name proves that the
  // rules' order decides.
  for (const name of ['city', 'name'] as const) {
    result.current.field(name).inputRef({ focus: () => focused.push(name) });
  }
  // The city is wrong from the start, but nobody has edited it yet.
  expect(errors()).toEqual(['', '']);
  act(() => result.current.setValue('name', ''));
  expect(errors()).toEqual([REQUIRED, '']);
  act(() => void result.current.check());
  expect(errors()).toEqual([REQUIRED, REQUIRED]);
  expect(focused).toEqual(['name']);
});

test('what was typed stays until what is stored changes', () => {
  const { result, rerender, errors } = openForm();
  act(() => result.current.setValue('name', ''));
  // A new object with equal contents: `stored` is compared by its JSON, so nothing is refilled.
  rerender({ name: 'سارا', city: '' });
  expect(result.current.values.name).toBe('');

  rerender({ name: 'مینا', city: 'تهران' });
  expect(result.current.values).toEqual({ name: 'مینا', city: 'تهران' });
  expect(errors()).toEqual(['', '']);
});
