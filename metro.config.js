const { getSentryExpoConfig } = require('@sentry/react-native/metro')
const checkSettings = require('./scripts/checkSettings')

checkSettings(process.argv.slice(2), process.env)

// The crash reporter's screen recorder and feedback form are never used, and weigh as much as a screen.
const config = getSentryExpoConfig(__dirname, { includeWebReplay: false, includeWebFeedback: false })
const { getTransformOptions } = config.transformer
const { resolveRequest } = config.resolver

// In the browser a module runs when something of it is first used, so that the start waits only for what the first
// screens need. On phones the same would add 0.7 MB of bytecode, which is ready to run as it is.
config.transformer.getTransformOptions = async (entryPoints, options, ...others) => {
  const { transform, ...rest } = await getTransformOptions(entryPoints, options, ...others)
  return { ...rest, transform: { ...transform, inlineRequires: options.platform === 'web' } }
}

// The cloud store's library carries an expression engine for a kind of query that the app doesn't make.
config.resolver.resolveRequest = (context, name, platform) =>
  name === 're2js' ? { type: 'empty' } : (resolveRequest ?? context.resolveRequest)(context, name, platform)

module.exports = config
