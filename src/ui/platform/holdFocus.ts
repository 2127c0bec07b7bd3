import { markPlace } from './markPlace'

interface Opener {
  control: HTMLElement
  findPlace: () => HTMLElement | undefined
}

interface Layer {
  element: HTMLElement
  /** What had the focus before, the latest first: where a menu opened a dialog, the menu may be gone by now. */
  openers: Opener[]
}

const layers: Layer[] = []
let shielded: HTMLElement[] = []

/** Takes everything but the top layer out of use. Notices stay, and so do places into which one may come later. */
function shieldPage() {
  for (const element of shielded) element.inert = false
  shielded = []
  let inside = layers.at(-1)?.element
  while (inside?.parentElement && inside !== document.body) {
    for (const beside of Array.from(inside.parentElement.children))
      if (beside !== inside && beside instanceof HTMLElement && !mayNotify(beside)) shielded.push(beside)
    inside = inside.parentElement
  }
  for (const element of shielded) element.inert = true
}

const mayNotify = (element: Element) => !element.firstChild || element.matches('[role=alert], dialog')

let headings = 0

function nameByHeading(element: HTMLElement) {
  const heading = element.querySelector('[role=heading], h1, h2, h3')
  if (!heading || element.hasAttribute('aria-label')) return
  heading.id ||= `heading-${++headings}`
  element.setAttribute('aria-labelledby', heading.id)
}

/** Moves the focus into an element over the page and keeps it there. Returns how it goes back to where it was. */
export function holdFocus(element: HTMLElement): () => void {
  const { activeElement, body } = document
  const before = layers.at(-1)?.openers ?? []
  const layer = {
    element,
    openers:
      activeElement instanceof HTMLElement && activeElement !== body
        ? [{ control: activeElement, findPlace: markPlace(activeElement) }, ...before]
        : before,
  }
  layers.push(layer)
  nameByHeading(element)
  element.focus({ preventScroll: true }) // or a sheet still below the window would shift the page
  shieldPage()
  return () => {
    layers.splice(layers.indexOf(layer), 1)
    shieldPage()
    const focused = document.activeElement
    if (focused && focused !== body && !element.contains(focused)) return // elsewhere by now
    const openers = layer.openers.filter(({ control }) => !element.contains(control))
    const opener = openers.find(({ control }) => control.isConnected) ?? openers.at(-1)
    opener?.findPlace()?.focus({ preventScroll: true })
  }
}
