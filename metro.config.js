const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// Settings are written into the files that the bundler keeps, so files built with others must not be taken.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(settings.sort())

// The database client searches texts with it in a kind of query that the app doesn't make.
const UNUSED = 're2js'
config.resolver.resolveRequest = (context, name, platform) =>
  name === UNUSED ? { type: 'empty' } : context.resolveRequest(context, name, platform)

module.exports = config
