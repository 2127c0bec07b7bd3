import { navigationRef } from '#/navigation/openScreen'

const getScreen = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined)
let clicked = getScreen()

// A browser shows the next page at once: the second click of a double click would land on it, and pass it unseen.
window.addEventListener(
  'click',
  event => {
    const screen = getScreen()
    if (event.detail > 1 && screen !== clicked) {
      event.stopPropagation()
      event.preventDefault() // or a switch would turn without its owner, and miss the next press
    }
    clicked = screen
  },
  true,
)
