/*
 * Tests what the user reads: the text picked from whatever was thrown, the silence on blank
 * successes, and the second chance after a failed undo. Since showSnack is mocked, its recorded
 * options tell what would be shown, and the last test presses the button through them.
 */
import { waitFor } from '@testing-library/react-native';
import { showSnack } from 'design-system';
import { t } from '#/texts/t';
import { HttpError } from './http/HttpError';
import { parseErrorMessage, showInfoMessage, showSuccessMessage, showUndoSnack } from './messages';

// Only showSnack is replaced: messages.ts calls configureSnackDefaults as it loads, and needs the
// real rest.
jest.mock('design-system', () => ({
  ...jest.requireActual('design-system'),
  showSnack: jest.fn(),
}));

// A text without a Persian letter gives way to the default one; only 'Network Error' is recognised
// before that.
test.each([
  ['a text', 'موجودی کافی نیست.', 'موجودی کافی نیست.'],
  ['an error', new Error('موجودی کافی نیست.'), 'موجودی کافی نیست.'],
  [
    'a lost connection',
    new HttpError('request', '', { message: 'Network Error' }),
    t('errors.errPageDesc'),
  ],
  ['a cancelled call', new HttpError('canceled'), t('common.defaultNetworkError')],
  [
    'a reply with a message for each field',
    new HttpError('api', '', { message: { mobile: ['تکراری است.'] } }),
    t('common.defaultNetworkError'),
  ],
  [
    'a server that broke down',
    new HttpError('api', 'Server Error', { code: 500 }),
    t('common.defaultNetworkError'),
  ],
  ['a refusal in English', new Error('Not allowed.'), t('common.defaultNetworkError')],
  ['a fault of the app', new TypeError('x is undefined'), t('common.defaultNetworkError')],
  ['nothing', null, t('common.defaultNetworkError')],
])('what the user reads of %s', (_, failure, expected) => {
  expect(parseErrorMessage(failure)).toBe(expected);
});

test('a success that the server has no words for shows no empty snack', () => {
  for (const message of [undefined, '', ' ']) {
    showInfoMessage(message);
    showSuccessMessage(message);
  }
  expect(showSnack).not.toHaveBeenCalled();
  showInfoMessage('ذخیره شد.');
  expect(showSnack).toHaveBeenCalledWith(expect.objectContaining({ text: 'ذخیره شد.' }));
});

test('what could not be brought back can be tried again', async () => {
  // Fails once; the second call returns undefined, which counts as a success.
  const onUndo = jest.fn().mockRejectedValueOnce(new Error('اتصال قطع شد.'));
  // Reads the latest snack at each press, because the first one ignores a second press.
  const pressUndo = () => {
    const snack = jest.mocked(showSnack).mock.lastCall?.[0];
    if (typeof snack === 'object') snack.onButtonPress?.();
  };
  showUndoSnack({ message: 'یادداشت حذف شد.', actionLabel: 'بازگردانی', onUndo });
  pressUndo();
  // The new snack comes only after the rejection is handled.
  await waitFor(() =>
    expect(showSnack).toHaveBeenLastCalledWith(expect.objectContaining({ text: 'اتصال قطع شد.' })),
  );
  pressUndo();
  expect(onUndo).toHaveBeenCalledTimes(2);
});
