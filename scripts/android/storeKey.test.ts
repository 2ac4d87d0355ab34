import { generateKeyPairSync } from 'node:crypto';
import { readEdition } from './editions';
import { checkStoreKey } from './storeKey';

const createKey = (modulusLength: number) =>
  generateKeyPairSync('rsa', { modulusLength })
    .publicKey.export({ type: 'spki', format: 'der' })
    .toString('base64');

const KEYS = { Cafebazaar: createKey(1408), Myket: createKey(1024) };

test.each([
  ['Cafebazaar', KEYS.Cafebazaar, KEYS.Myket],
  ['Myket', KEYS.Myket, KEYS.Cafebazaar],
])('%s takes its own key only', (TargetStore, key, other) => {
  const check = (STORE_PUBLIC_KEY?: string) => () =>
    checkStoreKey({ TargetStore, STORE_PUBLIC_KEY });
  expect(check(key)).not.toThrow();
  const cutShort = key.slice(0, -40);
  for (const one of [
    undefined,
    cutShort,
    `${key}
`,
    'x'.repeat(key.length),
    other,
  ]) {
    expect(check(one)).toThrow(`${key.length} characters`);
  }
});

test('the general edition needs no key, and a misspelt one is no general one', () => {
  expect(() => checkStoreKey({})).not.toThrow();
  expect(() => readEdition({ TargetStore: 'myket' })).toThrow('Cafebazaar, Myket');
});
