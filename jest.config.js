process.env.EXPO_PUBLIC_WEB_ORIGIN = 'https://app.mivora.test';

const asyncStorage = {
  '^@react-native-async-storage/async-storage$':
    '@react-native-async-storage/async-storage/jest/async-storage-mock',
};

// Plain Node, with the browser's side of each file pair.
const plain = {
  testEnvironment: 'node',
  moduleFileExtensions: ['web.ts', 'web.tsx', 'ts', 'tsx', 'js', 'json'],
  moduleNameMapper: { '^react-native$': 'react-native-web', ...asyncStorage },
};

module.exports = {
  testTimeout: 30_000,
  projects: [
    { displayName: 'rules', ...plain, testMatch: ['<rootDir>/**/*.test.ts'] },
    {
      displayName: 'phone',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/**/*.test.tsx'],
      moduleNameMapper: asyncStorage,
    },
    { displayName: 'browser', ...plain, testMatch: ['<rootDir>/e2e/**/*.e2e.ts'] },
  ],
};
