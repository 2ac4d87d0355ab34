module.exports = {
  preset: 'jest-expo/android',
  resolver: 'react-native-worklets/jest/resolver',
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/android/', '/e2e/'],
  setupFiles: ['./jest.setup.js'],
};
