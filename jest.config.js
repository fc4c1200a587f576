// A shell's own would stay: React has no `act` in "production", and Babel takes the plugins of "test".
process.env.NODE_ENV = 'test';
process.env.EXPO_PUBLIC_WEB_ORIGIN = 'https://app.mivora.test';
process.env.EXPO_PUBLIC_VIEWABILITY_PRODUCTION_ORIGIN = 'https://views.mivora.test';
process.env.SAMPLE_SEASON = 'winter';

const asyncStorage = {
  '^@react-native-async-storage/async-storage$':
    '@react-native-async-storage/async-storage/jest/async-storage-mock',
};

const pictures = { '\\.(svg|png|webp|mp4)$': '<rootDir>/scripts/pictureInJest.js' };

// After the pictures, which are imported this way too.
const fromRoot = { '^@/(.*)$': '<rootDir>/$1' };

const setupFilesAfterEnv = ['<rootDir>/scripts/endTimers.js', '<rootDir>/scripts/agreeInJest.js'];

// Plain Node, with the browser's side of each file pair.
const plain = {
  testEnvironment: 'node',
  setupFilesAfterEnv,
  // These come as ES modules only. Babel points the settings' variables at the first.
  transformIgnorePatterns: ['/node_modules/(?!expo/virtual|@react-navigation)'],
  moduleFileExtensions: ['web.ts', 'web.tsx', 'web.js', 'ts', 'tsx', 'js', 'json'],
  moduleNameMapper: {
    '^react-native$': 'react-native-web',
    ...pictures,
    ...asyncStorage,
    ...fromRoot,
  },
};

const phone = {
  setupFilesAfterEnv: ['<rootDir>/scripts/stackInJest.js', ...setupFilesAfterEnv],
  moduleNameMapper: {
    ...pictures,
    ...asyncStorage,
    ...fromRoot,
    '^expo-video$': '<rootDir>/scripts/videoInJest.js',
  },
};

module.exports = {
  testTimeout: 120_000,
  testSequencer: '<rootDir>/scripts/LongestFirst.js',
  projects: [
    { displayName: 'rules', ...plain, testMatch: ['**/*.test.ts'] },
    { displayName: 'phone', ...phone, preset: 'jest-expo', testMatch: ['**/*.test.tsx'] },
    ...['android', 'ios'].map((os) => ({
      displayName: os,
      ...phone,
      preset: `jest-expo/${os}`,
      testMatch: ['**/*.walk.ts'],
    })),
    {
      displayName: 'browser',
      ...plain,
      testMatch: ['**/*.e2e.ts'],
      // As for a browser: without Babel's helpers, which a function sent into a page would lack.
      transform: { '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'jest', platform: 'web' } }] },
    },
  ],
};
