const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

config.transformer.getTransformOptions = async () => ({
  // A module runs when it is first used, so the first screen does not wait for what it does not show.
  transform: { inlineRequires: true },
})

module.exports = config
