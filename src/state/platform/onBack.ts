import { BackHandler, Platform } from 'react-native'

const layers: (() => void)[] = []

if (Platform.OS === 'web') document.addEventListener('keydown', event => void closeTopLayer(event), true)

function closeTopLayer({ key }: KeyboardEvent) {
  if (key === 'Escape') layers.at(-1)?.()
}

/** Escape and Android's back button call `close` while this is the layer on top. Returns its removal. */
export function onBack(close: () => void): () => void {
  if (Platform.OS !== 'web') {
    // Android asks whoever came last: the layer before the navigation, which would leave the screen under it.
    const { remove } = BackHandler.addEventListener('hardwareBackPress', () => {
      close()
      return true
    })
    return remove
  }
  layers.push(close)
  return () => {
    const at = layers.lastIndexOf(close)
    if (at >= 0) layers.splice(at, 1)
  }
}
