const { defineConfig } = require('eslint/config')
const expo = require('eslint-config-expo/flat')

const aliasOutsideFeature = require('./lint/aliasOutsideFeature')

const nativeTexts = {
  name: 'react-native',
  importNames: ['Text', 'TextInput', 'Button'],
  message: 'Texts go through LocalisedText, inputs and buttons through src/ui.',
}
const nativeServices = {
  regex: '^(expo-|@react-native-async-storage|@react-native-community/netinfo)',
  message: "The phone's services are reached through src/platform.",
}
const dateLibrary = {
  regex: '^dayjs',
  message: 'Dates are reckoned and written through src/core/time.',
}
const features = {
  regex: '^@/(?!(core|ui|i18n|platform)/)',
  message: 'Features stand on core, ui, i18n and platform, which name none of them.',
}
const composition = {
  group: ['@/app/**'],
  message: 'src/app names the features; nobody imports it.',
}
const reducersAndEffects = {
  regex: '^(\\.|@/).*/(\\w*[rR]educer|\\w*[eE]ffects)$',
  message: 'Rules, requests and selectors stand below reducers and effects.',
}
// Components are the files with a capital, but for the translations.
const components = {
  regex: '^(\\.|@/).*/(?!I18n$)[A-Z]\\w*$',
  caseSensitive: true,
  message: 'Only components import components.',
}

const restrictImports = (patterns, paths = []) => ({
  '@typescript-eslint/no-restricted-imports': [
    'error',
    { paths, patterns: patterns.map((pattern) => ({ ...pattern, allowTypeImports: true })) },
  ],
})

// Who may import whom goes by the kind of file, whichever folder it is in.
module.exports = defineConfig([
  { ignores: ['dist/**', '**/.expo/**', 'android/**', 'ios/**', 'public/**'] },
  ...expo,
  {
    files: ['**/*.{ts,tsx}'],
    plugins: { ostiva: { rules: { 'alias-outside-feature': aliasOutsideFeature } } },
    rules: {
      'ostiva/alias-outside-feature': 'error',
      // The compiler says all this sooner.
      'import/export': 'off',
      'import/namespace': 'off',
      'import/no-unresolved': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { ignoreRestSiblings: true }],
      'no-console': 'error',
      // Screens are required when they are first opened.
      '@typescript-eslint/no-require-imports': 'off',
      'react-hooks/set-state-in-effect': 'off',
      'react-hooks/static-components': 'off',
    },
  },
  {
    files: ['src/**/*.ts'],
    rules: restrictImports([nativeServices, composition, reducersAndEffects, components]),
  },
  {
    files: ['src/**/{reducer,effects,*Reducer,*Effects,*.test}.ts'],
    rules: restrictImports([nativeServices, composition, components]),
  },
  {
    files: ['src/**/*.tsx'],
    rules: restrictImports([nativeServices, composition], [nativeTexts]),
  },
  { files: ['src/ui/**/*.tsx'], rules: restrictImports([nativeServices, composition]) },
  {
    files: ['src/app/**/*.{ts,tsx}'],
    rules: restrictImports([nativeServices], [nativeTexts]),
  },
  { files: ['src/platform/**/*.{ts,tsx}'], rules: restrictImports([composition]) },
  {
    files: ['{src,backend}/**/*.{ts,tsx}'],
    ignores: ['src/core/time/**'],
    rules: { 'no-restricted-imports': ['error', { patterns: [dateLibrary] }] },
  },
  {
    files: ['src/{core,ui,i18n,platform}/**/*.{ts,tsx}'],
    // A test may play a feature's part, and the parameters of a screen are its feature's types.
    ignores: ['src/core/time/**', '**/*.test.*', 'src/core/navigation/routeParams.ts'],
    rules: { 'no-restricted-imports': ['error', { patterns: [dateLibrary, features] }] },
  },
  {
    files: ['src/core/time/**/*.{ts,tsx}'],
    rules: { 'no-restricted-imports': ['error', { patterns: [features] }] },
  },
  { files: ['{backend,e2e,scripts,test,walks}/**'], rules: { 'no-console': 'off' } },
])
