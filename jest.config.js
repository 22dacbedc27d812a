const { transform, transformIgnorePatterns, ...preset } = require('jest-expo/android/jest-preset');

// Packages that come as modules of the newer kind and have to be translated first.
const TRANSLATED = [
  'lucide-react-native',
  '@native-html',
  'stringify-entities',
  'character-entities',
  'react-redux',
  '@reduxjs',
  'immer',
  'redux',
];

/** Unit tests run on the preset of the phone. What needs a browser is tried by the journeys in e2e/. */
module.exports = {
  ...preset,
  transform: { ...transform, '\\.mjs$': transform['\\.[jt]sx?$'] },
  testEnvironment: '<rootDir>/jest.environment.js',
  resolver: 'react-native-worklets/jest/resolver',
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    // The storage of a phone is native; the package brings one for tests.
    '^@react-native-async-storage/async-storage$': '@react-native-async-storage/async-storage/jest/async-storage-mock',
  },
  setupFiles: [...preset.setupFiles, '<rootDir>/jest.setup.js'],
  testMatch: ['<rootDir>/{src,local,scripts}/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${TRANSLATED.join('|')}|`),
  ),
};
