// Two projects: rules and formatter need no screen and start faster without one.
const alias = {
  '^@/(.*)$': '<rootDir>/src/$1',
  '^@local/(.*)$': '<rootDir>/local/$1',
  // The app's own builds, which speak the wire that local/cloud serves; jest would take the one for servers.
  '^@firebase/firestore$': '<rootDir>/node_modules/@firebase/firestore/dist/index.cjs.js',
  '^@firebase/auth$': '<rootDir>/node_modules/@firebase/auth/dist/browser-cjs/index.js',
}
const plain = ['packages/**/*.test.ts', 'src/rules/**/*.test.ts', 'local/**/*.test.ts', 'scripts/**/*.test.ts']

module.exports = {
  // Some tests start the local services, and a first start on a slow machine must be green too.
  testTimeout: 60_000,
  reporters: ['default', '<rootDir>/scripts/jest/plainSummary.js'],
  projects: [
    {
      displayName: 'plain',
      testEnvironment: 'node',
      testMatch: plain.map((glob) => `<rootDir>/${glob}`),
      moduleNameMapper: alias,
      transform: { '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', bundler: 'metro', platform: 'web' } }] },
      transformIgnorePatterns: ['/node_modules/'],
    },
    {
      displayName: 'app',
      preset: 'jest-expo/web',
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: ['/node_modules/', '<rootDir>/src/rules/'],
      moduleNameMapper: {
        ...alias,
        // Their other build is for import alone, which jest doesn't offer to the modules that it compiles.
        '^(d3-[a-z-]+)$': '<rootDir>/node_modules/$1/dist/$1.js',
        '^@react-native/assets-registry/registry$': '<rootDir>/scripts/jest/assetRegistry.js',
      },
      setupFiles: ['<rootDir>/scripts/jest/setup.js'],
      transformIgnorePatterns: [
        '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|react-navigation|@react-navigation|@sentry/react-native|native-base|@shopify|react-native-svg|d3-.*|internmap|firebase|@firebase|corvane-data-formatter))',
      ],
    },
  ],
}
