const path = require('path');

const shipped = [
  'react-native',
  '@react-native',
  '@react-navigation',
  'react-redux',
  '@sentry/react-native',
  '@shopify/flash-list',
  'lucide-react-native',
  'lottie-react-native',
  'redux-observable',
];

module.exports = {
  projects: [
    {
      displayName: 'app',
      preset: '@react-native/jest-preset',
      testMatch: ['<rootDir>/packages/**/*.test.{ts,tsx}'],
      resolver: 'react-native-reanimated/jest/resolver.js',
      moduleNameMapper: {
        '^react-native($|/.*)': `${path.dirname(require.resolve('react-native'))}/$1`,
        '^tavreno-build-config$': '<rootDir>/config/development.json',
      },
      setupFiles: ['<rootDir>/tools/jest/setup.ts'],
      setupFilesAfterEnv: ['<rootDir>/tools/jest/afterEnv.ts'],
      transformIgnorePatterns: [`node_modules/(?!(${shipped.join('|')})[^/]*/)`],
    },
    {
      displayName: 'host',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/host/**/*.test.ts', '<rootDir>/tools/**/*.test.ts'],
      testPathIgnorePatterns: ['<rootDir>/host/journeys/'],
    },
  ],
};
