let layers = 0
const listeners = new Set<() => void>()

function change(by: number) {
  layers += by
  listeners.forEach(listener => listener())
}

/** Something has opened over the page. Returns what to call once it has closed. */
export function coverPage() {
  change(1)
  return () => change(-1)
}

export const isPageCovered = () => layers > 0

export function onCoverChange(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
