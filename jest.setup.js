require('react-native-gesture-handler/jestSetup');

// Else texts have twice the size that they are drawn with.
const { Dimensions } = require('react-native');
Dimensions.set({ window: { ...Dimensions.get('window'), fontScale: 1 } });

// Where the phone's own modules are missing, tests run the browser's twins.
jest.mock('#/platform/analytics', () => require('#/platform/analytics.web'));
jest.mock('#/platform/crashReport', () => require('#/platform/crashReport.web'));
jest.mock('#/platform/keyValueStore', () => require('#/platform/keyValueStore.web'));
jest.mock('#/platform/Recaptcha', () => require('#/platform/Recaptcha.web'));
jest.mock('#/platform/review', () => require('#/platform/review.web'));
jest.mock('#/platform/secrets', () => require('#/platform/secrets.web'));
jest.mock('#/platform/smsReader', () => ({ readMessages: () => () => {} }));
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);

const texts = new Map();
globalThis.localStorage = {
  getItem: (key) => texts.get(key) ?? null,
  setItem: (key, value) => texts.set(key, value),
  removeItem: (key) => texts.delete(key),
  key: (place) => [...texts.keys()][place] ?? null,
  get length() {
    return texts.size;
  },
};
