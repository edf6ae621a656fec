// Packages that are published as modules and must pass through Babel.
const modules = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo',
  '@expo',
  '@react-navigation',
  'react-redux',
  'redux',
  'reselect',
  '@shopify',
  'lucide',
  'country-flag-icons',
  'marked',
  'dayjs',
  '@noble',
  'yoga-layout',
];
const app = {
  preset: 'jest-expo/android',
  transformIgnorePatterns: [`node_modules/(?!(?:.*/)?(${modules.join('|')}))`],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transform: { '\\.mjs$': 'babel-jest' },
  setupFilesAfterEnv: ['<rootDir>/src/testing/setup.ts'],
};
module.exports = {
  // A whole screen takes its time when the machine builds three bundles beside it.
  testTimeout: 30_000,
  projects: [
    { ...app, displayName: 'app', testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'] },
    {
      displayName: 'servers and scripts',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{site,sandbox,scripts}/**/*.test.{ts,js}'],
      moduleNameMapper: app.moduleNameMapper,
      transform: { '\\.[jt]sx?$': 'babel-jest' },
      transformIgnorePatterns: ['node_modules/(?!@noble|marked)'],
    },
  ],
};
