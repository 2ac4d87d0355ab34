/*
 * Renders the hook once with a failure, on a focused page and on a covered one, and counts the
 * messages shown.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import { showErrorMessage } from '#/core/messages';
import { useFailureMessage } from './useFailureMessage';

jest.mock('#/core/messages', () => ({
  ...jest.requireActual('#/core/messages'),
  showErrorMessage: jest.fn(),
}));

test.each([
  ['in view', true, 1],
  ['behind another one', false, 0],
])('what fails to come for a page %s', (_, isInView, told) => {
  // `isFocused` is all that the hook reads of the navigation.
  const navigation = { isFocused: () => isInView } as NavigationProp<ParamListBase>;
  renderHook(() => useFailureMessage({ message: 'نشد.' }), {
    wrapper: ({ children }) => <NavigationContext value={navigation}>{children}</NavigationContext>,
  });
  expect(showErrorMessage).toHaveBeenCalledTimes(told);
  // The mock is shared by both rows: the second expects 0 after the first has counted 1.
  jest.mocked(showErrorMessage).mockClear();
});
