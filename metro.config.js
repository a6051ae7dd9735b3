const { getSentryExpoConfig } = require('@sentry/react-native/metro')

// The crash reporter's screen recorder and feedback form are never used, and weigh as much as a screen.
const config = getSentryExpoConfig(__dirname, { includeWebReplay: false, includeWebFeedback: false })
const { getTransformOptions } = config.transformer
const { resolveRequest } = config.resolver

// A module runs when something of it is first used, so that the start waits only for what the first screens need.
config.transformer.getTransformOptions = async (...args) => {
  const options = await getTransformOptions(...args)
  return { ...options, transform: { ...options.transform, inlineRequires: true } }
}

// The cloud store's library carries an expression engine for a kind of query that the app doesn't make.
config.resolver.resolveRequest = (context, name, platform) =>
  name === 're2js' ? { type: 'empty' } : (resolveRequest ?? context.resolveRequest)(context, name, platform)

module.exports = config
