import { BackHandler, Platform } from 'react-native'

const layers: (() => void)[] = []

function closeTopLayer(): boolean {
  const close = layers.at(-1)
  close?.()
  return close !== undefined
}

if (Platform.OS === 'web')
  document.addEventListener('keydown', event => void (event.key === 'Escape' && closeTopLayer()), true)
else BackHandler.addEventListener('hardwareBackPress', closeTopLayer)

/** Escape and Android's back button call `close` while this is the layer on top. Returns its removal. */
export function onBack(close: () => void): () => void {
  layers.push(close)
  return () => {
    const at = layers.lastIndexOf(close)
    if (at >= 0) layers.splice(at, 1)
  }
}
