const { relative } = require('node:path')
const { parseArgs } = require('node:util')
const isPlainObject = require('lodash/isPlainObject')

const NEEDED = ['EXPO_PUBLIC_CONFIG', 'EXPO_PUBLIC_FIREBASE']
const RECORDS = [...NEEDED, 'EXPO_PUBLIC_ADDRESSES', 'EXPO_PUBLIC_OWNER']
const NATIVE_BUILDS = ['export:embed', 'run:android', 'run:ios']

function isRecord(text) {
  try {
    return isPlainObject(JSON.parse(text))
  } catch {
    // The parser's message quotes the text, which holds credentials.
    return false
  }
}

/** An export may go out as an update, unless it is for the web, for a folder in dist/ or readable, for a look inside. */
function isUpdate(args) {
  if (!args.includes('export') || args.includes('--no-minify')) return false
  const options = { platform: { type: 'string', short: 'p', multiple: true }, 'output-dir': { type: 'string' } }
  const { platform = ['all'], 'output-dir': folder = 'dist' } = parseArgs({ args, options, strict: false }).values
  return platform.some((name) => name !== 'web') && /^(\.\.|$)/.test(relative('dist', folder))
}

/** Stops a build with which every phone would start, show nothing and sign nobody in. */
module.exports = function checkSettings(args, env) {
  const unreadable = RECORDS.filter((name) => env[name] && !isRecord(env[name]))
  if (unreadable.length > 0)
    throw new Error(`Not a JSON record: ${unreadable.join(', ')}. README.md tells what they hold.`)

  const isRelease =
    env.NODE_ENV === 'production' && (NATIVE_BUILDS.some((name) => args.includes(name)) || isUpdate(args))
  const missing = NEEDED.filter((name) => !env[name])
  if (isRelease && missing.length > 0)
    throw new Error(`A release needs ${missing.join(' and ')} in its environment. README.md tells what they hold.`)
}
