module.exports = api => {
  const isBrowser = api.caller(caller => caller?.platform === 'web')
  return { presets: [['babel-preset-expo', isBrowser ? readWhenUsed : {}]] }
}

// In a browser a module is read when something of it is first used, so that the app's start reads only what it draws.
// Expo itself is read at once, since it fetches the scripts that aren't part of the start.
const readWhenUsed = { disableImportExportTransform: false, lazyImports: name => name !== 'expo' }
