interface Layer {
  close: () => void
  /** The entry of the browser's history that it lies over. */
  entry: string | null
}

/** A page that closes steps back, too, a moment later. That isn't meant for what opens right then. */
const TIME_TO_SETTLE = 300

const layers: Layer[] = []
const getEntry = () => (window.history.state as { id?: string } | null)?.id ?? null

/** The entry that is being returned to. */
let home: string | null | undefined

function handleMove(event: Event) {
  const isHome = getEntry() === home
  home = undefined
  const top = layers.at(-1)
  if (!isHome && !top) return
  event.stopImmediatePropagation()
  if (isHome || !top) return
  home = top.entry
  window.history.forward()
  top.close()
}

// Loaded before the navigation listens, which must not hear of it: it would leave the page, too.
window.addEventListener('popstate', handleMove)

/** The browser's back button calls `close` while this is the layer on top, and the page under it stays. Returns its removal. */
export function holdHistory(close: () => void): () => void {
  let layer: Layer | undefined
  const timer = setTimeout(() => {
    layer = { close, entry: getEntry() }
    layers.push(layer)
  }, TIME_TO_SETTLE)
  return () => {
    clearTimeout(timer)
    if (layer) layers.splice(layers.indexOf(layer), 1)
  }
}
