const { getDefaultConfig } = require('expo/metro-config')
const path = require('node:path')

const config = getDefaultConfig(__dirname)

// Settings are written into the files that the bundler keeps, so files built with others must not be taken.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(settings.sort())

// The barcode reader of browsers.
config.resolver.assetExts.push('wasm')

// The database client searches texts with it in a kind of query that the app doesn't make.
const UNUSED = 're2js'
// A browser reads these when one is drawn.
const LIBRARY_ICONS = '@react-native-vector-icons/material-design-icons'
const iconsWhenDrawn = path.join(__dirname, 'src/theme/icons/libraryIcons.web.tsx')

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === UNUSED) return { type: 'empty' }
  if (name === LIBRARY_ICONS && platform === 'web' && context.originModulePath !== iconsWhenDrawn)
    return { type: 'sourceFile', filePath: iconsWhenDrawn }
  return context.resolveRequest(context, name, platform)
}

module.exports = config
