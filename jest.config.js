module.exports = {
  preset: 'jest-expo/android',
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/android/', '/e2e/'],
  setupFiles: ['./jest.setup.js'],
};
