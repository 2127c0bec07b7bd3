import { navigationRef } from '#/navigation/openScreen'
import { markPlace } from '#/ui/platform/markPlace'

// In a browser. Whoever works with the keyboard goes on where they left a screen when they come back to it, not at the
// top of the page: after every set, that would be all the way down again.

const places = new Map<string, () => HTMLElement | undefined>()

const getScreen = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined)

/** They are gone when the lifter comes back from where they led, but what opened them isn't. */
const LAYERS = '[role=dialog], [role=menu]'

document.addEventListener('focusin', ({ target }) => {
  const screen = getScreen()
  if (screen && target instanceof HTMLElement && !target.closest(LAYERS))
    places.set(screen, markPlace(target))
})

/** Or Tab would go on where the control was that is gone with its screen. */
function startAtTop() {
  document.body.tabIndex = -1
  document.body.focus({ preventScroll: true })
  document.body.removeAttribute('tabindex')
}

navigationRef.addListener('state', () => {
  const findPlace = places.get(getScreen() ?? '')
  const goOn = () => {
    if (document.activeElement !== document.body) return
    const control = findPlace?.()
    if (!control) startAtTop()
    // A text field would bring up a phone's keyboard.
    else if (!control.matches('input, textarea')) control.focus({ preventScroll: true })
  }
  requestAnimationFrame(() => setTimeout(goOn)) // only a page that is drawn has taken the focus from what it hides
})
