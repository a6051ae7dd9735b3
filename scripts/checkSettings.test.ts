import checkSettings from './checkSettings'

const SETTINGS = { EXPO_PUBLIC_CONFIG: '{"ENV":"prod"}', EXPO_PUBLIC_FIREBASE: '{}' }

const check = (command: string, env: object) => () =>
  checkSettings(command.split(' '), { NODE_ENV: 'production', ...env })

test.each([
  'export',
  'export --output-dir dist --dump-sourcemap --dump-assetmap --platform ios',
  'export --output-dir=dist/',
  'export -p web -p android --output-dir build',
  'export:embed --platform android --dev false',
  'run:ios --configuration Release',
])('expo %s needs settings', (command) => {
  expect(check(command, { EXPO_PUBLIC_CONFIG: '{}' })).toThrow('needs EXPO_PUBLIC_FIREBASE in')
  expect(check(command, SETTINGS)).not.toThrow()
})

test.each([
  ['export --platform android --platform ios --output-dir dist/phones', {}],
  ['export -p web --output-dir build', {}],
  ['export --platform ios --output-dir ./dist/ios', {}],
  ['export --platform ios --no-minify --output-dir /tmp/ios', {}],
  ['export:embed --platform ios', { NODE_ENV: 'development' }],
  ['start --no-dev', {}],
])('expo %s goes without', (command, env) => {
  expect(check(command, env)).not.toThrow()
})

test.each(['{ENV: "secret"}', '"secret"', '["secret"]', 'null'])('%s is refused without being quoted', (text) => {
  const message = 'Not a JSON record: EXPO_PUBLIC_OWNER. README.md tells what they hold.'
  expect(check('start', { ...SETTINGS, EXPO_PUBLIC_OWNER: text })).toThrow(new Error(message))
})
