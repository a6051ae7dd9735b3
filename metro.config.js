const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
const { getTransformOptions } = config.transformer

// In the browser a module runs when something of it is first used, so that the start waits only for what the first
// screens need. On phones the same would add 0.7 MB of bytecode, which is ready to run as it is.
config.transformer.getTransformOptions = async (entryPoints, options, ...others) => {
  const { transform, ...rest } = await getTransformOptions(entryPoints, options, ...others)
  return { ...rest, transform: { ...transform, inlineRequires: options.platform === 'web' } }
}

module.exports = config
