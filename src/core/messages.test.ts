import { t } from '#/texts/t';
import { HttpError } from './http/HttpError';
import { parseErrorMessage } from './messages';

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
  ['a fault of the app', new TypeError('x is undefined'), t('common.defaultNetworkError')],
  ['nothing', null, t('common.defaultNetworkError')],
])('what the user reads of %s', (_, failure, expected) => {
  expect(parseErrorMessage(failure)).toBe(expected);
});
