const preset = require('jest-expo/android/jest-preset');

module.exports = {
  preset: 'jest-expo/android',
  resolver: 'react-native-worklets/jest/resolver',
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/android/', '/e2e/'],
  // The HTML parser and its parts come as modules that Jest can't load as they are.
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(htmlparser2|dom|entities|'),
  ),
  setupFiles: ['./jest.setup.js'],
};
