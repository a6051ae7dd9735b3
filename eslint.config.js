const { defineConfig, globalIgnores } = require('eslint/config')
const expo = require('eslint-config-expo/flat')

const vendorsBehindPlatform = [
  '@react-native-async-storage/*',
  '@react-native-google-signin/*',
  '@sentry/*',
  'axios',
  'expo-apple-authentication',
  'expo-application',
  'expo-clipboard',
  'expo-tracking-transparency',
  'expo-updates',
  'firebase',
  'firebase/*',
  'moment',
  'moment-timezone',
  'react-native-fbsdk-next',
  'socket.io-client',
]

const LENGTH = 'CallExpression[callee.name=/^(fs|hp|wp)$/]'
const ANIMATED =
  'CallExpression[callee.name=/^(use(Animated|Derived|Frame|.+Gesture$)|with(Timing|Spring|Decay|Repeat)|(runOn|scheduleOn)UI)/]'
const lengthsInWorklets = {
  selector: [
    `${ANIMATED} > :function ${LENGTH}`,
    `${ANIMATED} > ObjectExpression > Property > :function ${LENGTH}`,
    `:function[body.body.0.directive='worklet'] ${LENGTH}`,
  ].join(', '),
  message: "A phone's UI thread can't call this. Work the length out outside the worklet.",
}

module.exports = defineConfig([
  globalIgnores(['dist', 'packages/*/dist', 'android', 'ios', 'node_modules', '.expo']),
  expo,
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/consistent-type-imports': [
        'error',
        { prefer: 'type-imports', fixStyle: 'inline-type-imports' },
      ],
    },
  },
  {
    // A declaration of modules stays one only while it imports nothing at its top.
    files: ['**/*.d.ts'],
    rules: { '@typescript-eslint/consistent-type-imports': 'off' },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/platform/**', '**/*.test.{ts,tsx}'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: [{ group: vendorsBehindPlatform, message: 'Outside facilities are reached through src/platform.' }],
        },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    rules: { 'no-restricted-syntax': ['error', lengthsInWorklets] },
  },
  {
    files: ['src/screens/**/*.tsx', 'src/app/**/*.tsx'],
    rules: {
      // Replaces the entry above for these files, and so holds its rule too.
      'no-restricted-syntax': [
        'error',
        lengthsInWorklets,
        {
          selector: "ImportDeclaration[source.value='react-native'] ImportSpecifier[imported.name='Text']",
          message: 'Screens draw text with the Text of @/ui/text.',
        },
      ],
    },
  },
])
