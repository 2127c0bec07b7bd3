import { navigationRef } from '#/navigation/openScreen'

// In a browser. Whoever works with the keyboard goes on where he left a screen when he comes back to it, not at the top of
// the page: after every set, that would be all the way down again.

interface Place {
  control: Element
  parent: Element | null
  index: number
}

const places = new Map<string, Place>()

const getScreen = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined)

/** A set that is logged by now is another control in the same place. */
const findControl = ({ control, parent, index }: Place) =>
  control.isConnected ? control : parent?.children[index]

document.addEventListener('focusin', ({ target }) => {
  const screen = getScreen()
  if (!screen || !(target instanceof Element)) return
  const parent = target.parentElement
  places.set(screen, { control: target, parent, index: Array.from(parent?.children ?? []).indexOf(target) })
})

navigationRef.addListener('state', () => {
  for (const [screen, { parent }] of places) if (!parent?.isConnected) places.delete(screen)
  const place = places.get(getScreen() ?? '')
  if (!place) return
  requestAnimationFrame(() => {
    const control = findControl(place)
    // A text field would bring up a phone's keyboard.
    if (document.activeElement !== document.body || control?.matches('input, textarea')) return
    if (control instanceof HTMLElement) control.focus({ preventScroll: true })
  })
})
