module.exports = api => {
  const isBrowser = api.caller(caller => caller?.platform === 'web')
  return isBrowser ? forBrowsers : { presets: ['babel-preset-expo'] }
}

// A module is read when something of it is first used, so that the app's start reads only what it draws. Expo itself is
// read at once, since it fetches the scripts that aren't part of the start.
const readWhenUsed = { disableImportExportTransform: false, lazyImports: name => name !== 'expo' }

const forBrowsers = {
  presets: [['babel-preset-expo', { ...readWhenUsed, worklets: false, reanimated: false }]],
  // Only phones need the source of what runs on their drawing thread.
  plugins: [
    ['react-native-worklets/plugin', { omitNativeOnlyData: true, substituteWebPlatformChecks: true }],
  ],
}
