const path = require('path');

module.exports = {
  // A busy machine takes its time.
  testTimeout: 20_000,
  // Its modules stay with a worker for as long as it lives: some of them would need more than the machine has.
  workerIdleMemoryLimit: '1500MB',
  projects: [
    {
      displayName: 'app',
      preset: '@react-native/jest-preset',
      testMatch: ['<rootDir>/packages/**/*.test.{ts,tsx}', '<rootDir>/tools/jest/*.test.tsx'],
      resolver: 'react-native-reanimated/jest/resolver.js',
      moduleNameMapper: {
        '^react-native($|/.*)': `${path.dirname(require.resolve('react-native'))}/$1`,
        '^tavreno-build-config$': '<rootDir>/config/development.json',
        '^test-kit$': '<rootDir>/tools/jest/testKit.tsx',
      },
      transform: {
        '^.+\\.(js|mjs|ts|tsx)$': 'babel-jest',
        '^.+\\.(png|webp|lottie|ttf)$':
          require.resolve('@react-native/jest-preset/jest/assetFileTransformer.js'),
      },
      setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/tools/jest/setup.ts'],
      setupFilesAfterEnv: ['<rootDir>/tools/jest/afterEnv.ts'],
      // Many libraries ship ES modules only, which Node 20 can't require.
      transformIgnorePatterns: [],
    },
    {
      displayName: 'host',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/host/**/*.test.ts', '<rootDir>/tools/**/*.test.ts'],
      testPathIgnorePatterns: ['<rootDir>/host/journeys/'],
    },
  ],
};
