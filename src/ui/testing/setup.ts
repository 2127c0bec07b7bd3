import { createRequire } from 'node:module'

// What the simulated browser lacks.
window.matchMedia ??= query =>
  Object.assign(new EventTarget(), {
    matches: false,
    media: query,
    onchange: null,
    addListener() {},
    removeListener() {},
  })

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true })

// The app's own build turns a required picture into its address.
const { extensions } = createRequire(import.meta.url)
for (const format of ['.jpg', '.png'])
  extensions[format] = (picture, path) => {
    picture.exports = { uri: path }
  }
