// Where local time is never UTC, so that a mix-up of the two shows on every machine.
process.env.TZ = 'America/New_York'
// Jest starts its workers with the options of this process.
process.execArgv.push('--require', require.resolve('./test/quickExit'))

// Packages that ship modules Jest cannot read as they are.
const transpiled = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  '@react-navigation/.*',
  '@gorhom/.*',
  '@hookform/.*',
  'cookie',
  'd3-.*',
  'immer',
  'internmap',
  'lucide-react-native',
  'marked',
  'mixpanel-react-native',
  'react-redux',
  'uuid',
].join('|')

const aliases = {
  '^@/(.*)$': '<rootDir>/src/$1',
  '^@(backend|e2e|test|walks)/(.*)$': '<rootDir>/$1/$2',
}

const phonePreset = require('jest-expo/ios/jest-preset')
const transformIgnorePatterns = [`/node_modules/(?!(${transpiled}))`]

const walksOn = (platform) => ({
  displayName: platform,
  // Jest keeps a cache for each id, and would make one up for each checkout.
  id: `ostiva-walks-${platform}`,
  preset: `jest-expo/${platform}`,
  testMatch: ['<rootDir>/walks/**/*.walk.tsx'],
  // As Metro does; the worklets of the CommonJS builds capture all of react-native, or are missed.
  moduleNameMapper: {
    ...aliases,
    '^@gorhom/bottom-sheet$': '@gorhom/bottom-sheet/src',
    '^react-native-gesture-handler/ReanimatedSwipeable$':
      'react-native-gesture-handler/src/components/ReanimatedSwipeable',
  },
  resolver: 'react-native-worklets/jest/resolver',
  setupFilesAfterEnv: ['<rootDir>/walks/support/phoneLibraries.ts'],
  transform: Object.fromEntries(
    ['\\.[jt]sx?$', '\\.mjs$'].map((files) => [
      files,
      ['<rootDir>/walks/support/transformer.js', { platform }],
    ]),
  ),
  transformIgnorePatterns,
})

module.exports = {
  // Tests wait for no clock; only a busy machine comes near this.
  testTimeout: 60_000,
  // A worker keeps every app that it has walked through.
  workerIdleMemoryLimit: '400MB',
  projects: [
    {
      displayName: 'phone',
      preset: 'jest-expo/ios',
      testMatch: ['<rootDir>/src/**/*.test.tsx', '<rootDir>/src/platform/**/*.test.ts'],
      moduleNameMapper: aliases,
      resolver: 'react-native-worklets/jest/resolver',
      setupFiles: ['react-native-gesture-handler/jestSetup'],
      setupFilesAfterEnv: ['<rootDir>/test/endTimers.js'],
      transform: { '\\.mjs$': 'babel-jest', ...phonePreset.transform },
      transformIgnorePatterns,
    },
    {
      displayName: 'logic',
      testEnvironment: 'node',
      testMatch: [
        '<rootDir>/src/**/*.test.ts',
        '<rootDir>/{backend,native,simulation}/**/*.test.ts',
      ],
      testPathIgnorePatterns: ['/node_modules/', '<rootDir>/src/platform/'],
      // Logic runs over the browser sides of the phone's services.
      moduleFileExtensions: ['web.ts', 'web.tsx', 'ts', 'tsx', 'web.js', 'mjs', 'js', 'json'],
      moduleNameMapper: { ...aliases, '^react-native$': 'react-native-web' },
      setupFiles: ['<rootDir>/test/logicSetup.js'],
      setupFilesAfterEnv: ['<rootDir>/test/endTimers.js'],
      transform: { '\\.(m?js|tsx?)$': 'babel-jest' },
      transformIgnorePatterns,
    },
    walksOn('android'),
    walksOn('ios'),
  ],
}
