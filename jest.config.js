const preset = require('jest-expo/android/jest-preset');

module.exports = {
  preset: 'jest-expo/android',
  resolver: 'react-native-worklets/jest/resolver',
  // By name alone `scripts/test.ts`, which starts all this, would count as a test, too.
  testPathIgnorePatterns: [
    '/node_modules/',
    '/dist/',
    '<rootDir>/android/',
    '/e2e/',
    '/scripts/test.ts',
  ],
  // The HTML parser and its parts come as modules that Jest can't load as they are.
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(htmlparser2|dom|entities|'),
  ),
  setupFiles: ['./jest.setup.js'],
  setupFilesAfterEnv: ['./jest.newRun.js'],
};
