const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// Settings are written into the files that the bundler keeps, so files built with others must not be taken.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(settings.sort())

module.exports = config
